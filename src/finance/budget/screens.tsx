import { onDemand } from '../../common/onDemand';
import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: () => <PlainPage name="Income categories" />,
  budgetCategoryDistribution: () => <PlainPage name="Budget split" />,
  createBudget: onDemand(() =>
    import('./wizard/CreateBudgetScreen').then(file => file.CreateBudgetScreen),
  ),
  budgetStep2: () => <PlainPage name="Budget categories" />,
};
