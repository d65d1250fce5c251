import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import type { QuickPayRoutes } from './routes';

/**
 * The screen of each route, here and in the other folders of the feature. A new screen is a file of its own,
 * which loads when it is opened. What it is given stands in `routes.ts`.
 */
export const quickPayScreens: Screens<QuickPayRoutes> = {
  PayWithUpi: onDemand(() => import('./QuickUpiScreen').then(file => file.QuickUpiScreen)),
  CollectWithUpiPreConfirm: onDemand(() =>
    import('./QuickCollectionScreen').then(file => file.QuickCollectionScreen),
  ),
  PayWithUpiSuccess: onDemand(() =>
    import('./QuickUpiResultScreen').then(file => file.QuickUpiResultScreen),
  ),
  PayWithCollect: onDemand(() =>
    import('./QuickAccountScreen').then(file => file.QuickAccountScreen),
  ),
  PayWithCollectPreConfirm: onDemand(() =>
    import('./QuickAccountConfirmationScreen').then(file => file.QuickAccountConfirmationScreen),
  ),
  PayWithCollectSuccess: onDemand(() =>
    import('./QuickAccountResultScreen').then(file => file.QuickAccountResultScreen),
  ),
  CRNetBankingConfirmation: onDemand(() =>
    import('./AccountResultScreen').then(file => file.AccountResultScreen),
  ),
  AllPropertyConfirm: onDemand(() =>
    import('./PropertyResultScreen').then(file => file.PropertyResultScreen),
  ),
  CRVpaConfirm: onDemand(() => import('./UpiResultScreen').then(file => file.UpiResultScreen)),
  ScheduledPayCollect: onDemand(() =>
    import('./schedules/SchedulesScreen').then(file => file.SchedulesScreen),
  ),
  CollectionScheduled: onDemand(() =>
    import('./schedules/ScheduledItemScreen').then(file => file.ScheduledItemScreen),
  ),
  Statements: onDemand(() =>
    import('./statements/StatementsScreen').then(file => file.StatementsScreen),
  ),
  TxnHistory: onDemand(() =>
    import('../classic/statements/TransactionHistoryScreen').then(
      file => file.TransactionHistoryScreen,
    ),
  ),
  Error: onDemand(() => import('./ErrorScreen').then(file => file.ErrorScreen)),
};
