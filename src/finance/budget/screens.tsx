import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: () => <PlainPage name="Income categories" />,
  allTransaction: () => <PlainPage name="All transactions" />,
  upcomingTransaction: () => <PlainPage name="Upcoming transactions" />,
  budgetCategoryDistribution: () => <PlainPage name="Budget split" />,
  createBudget: () => <PlainPage name="Monthly budget" />,
  budgetStep2: () => <PlainPage name="Budget categories" />,
};
