import { onDemand } from '../../common/onDemand';
import { PlainPage } from '../../common/PlainPage';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: onDemand(() =>
    import('./wizard/AddCategoryScreen').then(file => file.AddCategoryScreen),
  ),
  budgetCategoryDistribution: () => <PlainPage name="Budget split" />,
  createBudget: onDemand(() =>
    import('./wizard/CreateBudgetScreen').then(file => file.CreateBudgetScreen),
  ),
  budgetStep2: onDemand(() =>
    import('./wizard/BudgetStep2Screen').then(file => file.BudgetStep2Screen),
  ),
};
