import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: onDemand(() =>
    import('./wizard/AddCategoryScreen').then(file => file.AddCategoryScreen),
  ),
  budgetCategoryDistribution: onDemand(() =>
    import('./wizard/BudgetScreen').then(file => file.BudgetScreen),
  ),
  createBudget: onDemand(() =>
    import('./wizard/CreateBudgetScreen').then(file => file.CreateBudgetScreen),
  ),
  budgetStep2: onDemand(() =>
    import('./wizard/BudgetStep2Screen').then(file => file.BudgetStep2Screen),
  ),
};
