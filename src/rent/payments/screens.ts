import { onDemand } from '../../common/onDemand';
import type { Screens } from '../core/routes';
import { onceKnown } from '../kit/known';
import type { PaymentRoutes } from './routes';

export const paymentScreens: Screens<PaymentRoutes> = {
  RentCollect: onceKnown(() => import('./collect/RentCollectScreen'), 'RentCollectScreen'),
  PayRentAccountPreConfirm: onDemand(
    () => import('./AccountConfirmationScreen'),
    'AccountConfirmationScreen',
  ),
  AllPropertyPreConfirmation: onDemand(
    () => import('./NewPartyConfirmationScreen'),
    'NewPartyConfirmationScreen',
  ),
  WebViewLauncherRevamp: onDemand(() => import('./CardPaymentScreen'), 'CardPaymentScreen'),
  PayRent: onceKnown(() => import('./classic/PayRentScreen'), 'PayRentScreen'),
  SchedulePayRent: onceKnown(
    () => import('./classic/SchedulePayRentScreen'),
    'SchedulePayRentScreen',
  ),
  FundTransferPage: onDemand(() => import('./classic/FundTransferScreen'), 'FundTransferScreen'),
  PreConfirm: onDemand(
    () => import('./classic/TransferConfirmationScreen'),
    'TransferConfirmationScreen',
  ),
  UpiTransferPage: onDemand(() => import('./classic/UpiTransferScreen'), 'UpiTransferScreen'),
  CollectRent: onceKnown(() => import('./classic/UpiCollectionScreen'), 'UpiCollectionScreen'),
  CollectRentCC: onceKnown(() => import('./classic/CardCollectionScreen'), 'CardCollectionScreen'),
  MerchantRegistration: onDemand(
    () => import('./classic/MerchantRegistrationScreen'),
    'MerchantRegistrationScreen',
  ),
  WebViewLauncher: onDemand(() => import('./CardPaymentScreen'), 'CardPaymentScreen'),
  WebViewLauncherTest: onDemand(() => import('./WebPageTrialScreen'), 'WebPageTrialScreen'),
};
