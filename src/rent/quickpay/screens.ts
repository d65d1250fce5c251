import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { QuickPayRoutes } from './routes';

export const quickPayScreens: Screens<QuickPayRoutes> = {
  PayWithUpi: ScreenToCome,
  CollectWithUpiPreConfirm: ScreenToCome,
  PayWithUpiSuccess: ScreenToCome,
  PayWithCollect: ScreenToCome,
  PayWithCollectPreConfirm: ScreenToCome,
  PayWithCollectSuccess: ScreenToCome,
  CRNetBankingConfirmation: ScreenToCome,
  AllPropertyConfirm: ScreenToCome,
  CRVpaConfirm: ScreenToCome,
  ScheduledPayCollect: ScreenToCome,
  CollectionScheduled: ScreenToCome,
  Statements: ScreenToCome,
  TxnHistory: ScreenToCome,
  Error: ScreenToCome,
  Preconfirmation: ScreenToCome,
  PayConfirmation: ScreenToCome,
};
