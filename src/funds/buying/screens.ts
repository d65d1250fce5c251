import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import { screenToCome } from '../navigation/ScreenToCome';
import type { BuyingRoutes } from './routes';

export const buyingScreens: Screens<BuyingRoutes> = {
  Cart: onDemand(async () => (await import('./cart/CartScreen')).CartScreen),
  MarivelSip: screenToCome('Marivel SIP'),
  MarivelSipInvestment: screenToCome('Marivel SIP investment'),
  FatcaNomination: onDemand(
    async () => (await import('./checkout/FatcaNominationScreen')).FatcaNominationScreen,
  ),
  CartOrderStatus: onDemand(
    async () => (await import('./result/CartOrderStatusScreen')).CartOrderStatusScreen,
  ),
};
