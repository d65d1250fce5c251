import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
import type { PaymentRoutes } from './routes';

export const paymentScreens: Screens<PaymentRoutes> = {
  RentCollect: onceKnown(() =>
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
  PayRent: onceKnown(() => import('./classic/PayRentScreen').then(file => file.PayRentScreen)),
  SchedulePayRent: onceKnown(() =>
    import('./classic/SchedulePayRentScreen').then(file => file.SchedulePayRentScreen),
  ),
  FundTransferPage: onDemand(() =>
    import('./classic/FundTransferScreen').then(file => file.FundTransferScreen),
  ),
  PreConfirm: onDemand(() =>
    import('./classic/TransferConfirmationScreen').then(file => file.TransferConfirmationScreen),
  ),
  UpiTransferPage: onDemand(() =>
    import('./classic/UpiTransferScreen').then(file => file.UpiTransferScreen),
  ),
  CollectRent: onceKnown(() =>
    import('./classic/UpiCollectionScreen').then(file => file.UpiCollectionScreen),
  ),
  CollectRentCC: onceKnown(() =>
    import('./classic/CardCollectionScreen').then(file => file.CardCollectionScreen),
  ),
  MerchantRegistration: onDemand(() =>
    import('./classic/MerchantRegistrationScreen').then(file => file.MerchantRegistrationScreen),
  ),
  WebViewLauncher: onDemand(() =>
    import('./CardPaymentScreen').then(file => file.CardPaymentScreen),
  ),
  WebViewLauncherTest: onDemand(() =>
    import('./WebPageTrialScreen').then(file => file.WebPageTrialScreen),
  ),
};
