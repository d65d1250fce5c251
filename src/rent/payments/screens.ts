import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { ScreenToCome } from '../core/ScreenToCome';
import type { PaymentRoutes } from './routes';

export const paymentScreens: Screens<PaymentRoutes> = {
  RentCollect: onDemand(() =>
    import('./collect/RentCollectScreen').then(file => file.RentCollectScreen),
  ),
  PayRentAccountPreConfirm: onDemand(() =>
    import('./AccountConfirmationScreen').then(file => file.AccountConfirmationScreen),
  ),
  AllPropertyPreConfirmation: onDemand(() =>
    import('./NewPartyConfirmationScreen').then(file => file.NewPartyConfirmationScreen),
  ),
  WebViewLauncherRevamp: onDemand(() =>
    import('./CardPaymentScreen').then(file => file.CardPaymentScreen),
  ),
  PayRent: ScreenToCome,
  SchedulePayRent: ScreenToCome,
  FundTransferPage: ScreenToCome,
  PreConfirm: ScreenToCome,
  UpiTransferPage: ScreenToCome,
  CollectRent: ScreenToCome,
  CollectRentCC: ScreenToCome,
  MerchantRegistration: ScreenToCome,
  WebViewLauncher: ScreenToCome,
  WebViewLauncherTest: ScreenToCome,
};
