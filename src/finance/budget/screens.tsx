import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: () => <PlainPage name="Income categories" />,
  budgetCategoryDistribution: () => <PlainPage name="Budget split" />,
  createBudget: () => <PlainPage name="Monthly budget" />,
  budgetStep2: () => <PlainPage name="Budget categories" />,
};
