import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import type { BuyingRoutes } from './routes';

export const buyingScreens: Screens<BuyingRoutes> = {
  Cart: onDemand(() => import('./cart/CartScreen'), 'CartScreen'),
  MarivelSip: onDemand(() => import('./plan/MarivelSipScreen'), 'MarivelSipScreen'),
  MarivelSipInvestment: onDemand(
    () => import('./plan/MarivelSipInvestmentScreen'),
    'MarivelSipInvestmentScreen',
  ),
  FatcaNomination: onDemand(
    () => import('./checkout/FatcaNominationScreen'),
    'FatcaNominationScreen',
  ),
  CartOrderStatus: onDemand(
    () => import('./result/CartOrderStatusScreen'),
    'CartOrderStatusScreen',
  ),
};
