import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import type { QuickPayRoutes } from './routes';

/**
 * The screen of each route, here and in the other folders of the feature. A new screen is a file of its own,
 * which loads when it is opened. What it is given stands in `routes.ts`.
 */
export const quickPayScreens: Screens<QuickPayRoutes> = {
  PayWithUpi: onDemand(() => import('./QuickUpiScreen'), 'QuickUpiScreen'),
  CollectWithUpiPreConfirm: onDemand(
    () => import('./QuickCollectionScreen'),
    'QuickCollectionScreen',
  ),
  PayWithUpiSuccess: onDemand(() => import('./QuickUpiResultScreen'), 'QuickUpiResultScreen'),
  PayWithCollect: onDemand(() => import('./QuickAccountScreen'), 'QuickAccountScreen'),
  PayWithCollectPreConfirm: onDemand(
    () => import('./QuickAccountConfirmationScreen'),
    'QuickAccountConfirmationScreen',
  ),
  PayWithCollectSuccess: onDemand(
    () => import('./QuickAccountResultScreen'),
    'QuickAccountResultScreen',
  ),
  CRNetBankingConfirmation: onDemand(() => import('./AccountResultScreen'), 'AccountResultScreen'),
  AllPropertyConfirm: onDemand(() => import('./PropertyResultScreen'), 'PropertyResultScreen'),
  CRVpaConfirm: onDemand(() => import('./UpiResultScreen'), 'UpiResultScreen'),
  ScheduledPayCollect: onDemand(() => import('./schedules/SchedulesScreen'), 'SchedulesScreen'),
  CollectionScheduled: onDemand(
    () => import('./schedules/ScheduledItemScreen'),
    'ScheduledItemScreen',
  ),
  Statements: onDemand(() => import('./statements/StatementsScreen'), 'StatementsScreen'),
  TxnHistory: onDemand(
    () => import('../classic/statements/TransactionHistoryScreen'),
    'TransactionHistoryScreen',
  ),
  Error: onDemand(() => import('./ErrorScreen'), 'ErrorScreen'),
};
