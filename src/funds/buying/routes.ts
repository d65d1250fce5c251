export type BuyingRoutes = {
  Cart: { isDeepLinking?: boolean } | undefined;
  MarivelSip: { isDeepLinking?: boolean } | undefined;
  MarivelSipInvestment: object | undefined;
  FatcaNomination: { saveOrderData?: unknown[] };
  CartOrderStatus: { orderStatus?: unknown[] } | undefined;
};
