import { onDemand } from '../../common/onDemand';
import type { Screens } from '../navigation/routes';
import type { BuyingRoutes } from './routes';

export const buyingScreens: Screens<BuyingRoutes> = {
  Cart: onDemand(async () => (await import('./cart/CartScreen')).CartScreen),
  MarivelSip: onDemand(async () => (await import('./plan/MarivelSipScreen')).MarivelSipScreen),
  MarivelSipInvestment: onDemand(
    async () => (await import('./plan/MarivelSipInvestmentScreen')).MarivelSipInvestmentScreen,
  ),
  FatcaNomination: onDemand(
    async () => (await import('./checkout/FatcaNominationScreen')).FatcaNominationScreen,
  ),
  CartOrderStatus: onDemand(
    async () => (await import('./result/CartOrderStatusScreen')).CartOrderStatusScreen,
  ),
};
