import type { SaveOrderItem } from '../core/orderLines';
import type { RebalancingLine } from '../core/records';
import type { OrderStatusItem } from '../ordering/orderStatus';

export type BuyingRoutes = {
  Cart: { isDeepLinking?: boolean } | undefined;
  MarivelSip: { isDeepLinking?: boolean } | undefined;
  MarivelSipInvestment: object | undefined;
  FatcaNomination: CheckoutParams | undefined;
  CartOrderStatus: { orderStatus?: OrderStatusItem[] } | undefined;
};

/** The checkout orders what it is given, or else the purchases in the cart. */
interface CheckoutParams {
  saveOrderData?: SaveOrderItem[];
  /** Running SIPs that stop once the order is placed. */
  stopSipData?: RebalancingLine[];
  /** Asks who of the bank has helped. */
  showEmployeeId?: boolean;
  /** See `folioFlags`. */
  isEveryExitingFolio?: boolean;
  isAtleatNewFolioAndMohSing?: boolean;
  isAtleatNewFolioAndMohJoint?: boolean;
  /** Only declares and nominates, and goes back. */
  back?: boolean;
}
