import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import type { BudgetRoutes } from './routes';

export const budgetScreens: Screens<BudgetRoutes> = {
  addCategory: onDemand(() => import('./wizard/AddCategoryScreen'), 'AddCategoryScreen'),
  budgetCategoryDistribution: onDemand(() => import('./wizard/BudgetScreen'), 'BudgetScreen'),
  createBudget: onDemand(() => import('./wizard/CreateBudgetScreen'), 'CreateBudgetScreen'),
  budgetStep2: onDemand(() => import('./wizard/BudgetStep2Screen'), 'BudgetStep2Screen'),
};
