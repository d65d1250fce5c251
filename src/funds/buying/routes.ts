import type { WithScreenProps } from '../navigation/routes';

export type BuyingRoutes = {
  Cart: { isDeepLinking?: boolean } | undefined;
  MarivelSip: { isDeepLinking?: boolean } | undefined;
  MarivelSipInvestment: object | undefined;
  FatcaNomination: WithScreenProps & { saveOrderData?: unknown[] };
  CartOrderStatus: { orderStatus?: unknown[] } | undefined;
};
