import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/navigation/routes';
import type { TransactionRoutes } from './routes';

export const transactionScreens: Screens<TransactionRoutes> = {
  allTransaction: onDemand(() => import('./AllTransactionScreen'), 'AllTransactionScreen'),
  upcomingTransaction: onDemand(
    () => import('./UpcomingTransactionScreen'),
    'UpcomingTransactionScreen',
  ),
};
