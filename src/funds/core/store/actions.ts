import { createAction } from '@reduxjs/toolkit';
import type { CrmScreen } from '../crmPriority';
import type { FatcaMasters } from '../fatcaMasters';
import type { HostParams } from '../hostParams';
import type {
  AllocationRecord,
  CartItem,
  ClientCodeRecord,
  DebitAccount,
  FatcaDeclaration,
  KycStatus,
  Nominee,
  NomineeDetails,
  OrderHistoryRecord,
  OrderStatus,
  Portfolio,
  RebalancingLine,
  RequestId,
  RiskProfileRecord,
  SchemeRecord,
  SystematicTransactions,
  SystematicType,
} from '../records';

type ByClient<Record_> = Record<string, Record_>;

/** A new start of the program: nothing of the former customer stays. */
export const restart = createAction('RESTART');

export const setClientIdentification = createAction<ClientCodeRecord[]>(
  'SET_CLIENT_IDENTIFICATION',
);
/** The client code that every later request uses. */
export const selectClientCode = createAction<ClientCodeRecord>('SELECT_CLIENT_CODE');
export const setBankAccounts = createAction<DebitAccount[]>('SET_BANK_ACCOUNTS');
export const setZelmarquinParams = createAction<HostParams>('SET_ZELMARQUIN_PARAMS');
/** An order goes out, or the customer has read how it ended. */
export const setOrdering = createAction<boolean>('SET_ORDERING');

export const setRiskProfile =
  createAction<ByClient<RiskProfileRecord | undefined>>('SET_RISK_PROFILE');
export const setAssetAllocation = createAction<AllocationRecord[]>('SET_ASSET_ALLOCATION');
/** Makes the drawer look at the risk profile again. */
export const setChangeRiskProfile = createAction('SET_CHANGE_RISK_PROFILE');

export const setFunds = createAction<{ category: string; searchSchemes?: SchemeRecord[] }>(
  'SET_FUNDS',
);
export const setSearchSchemes = createAction<{
  category: string;
  newSearchSchemes?: SchemeRecord[];
}>('SET_SEARCH_SCHEMES');

/** Undefined until it has been loaded, null when that failed. */
export const setPortfolioDetails =
  createAction<ByClient<Portfolio | null | undefined>>('SET_PORTFOLIO');
export const setRebalancedPortfolio = createAction<ByClient<RebalancingLine[] | null>>(
  'SET_REBALANCED_PORTFOLIO',
);

export const setCart = createAction<CartItem | { delete: true; ICDID: CartItem['ICDID'] }>(
  'SET_CART',
);
export const copyToCart = createAction<CartItem[]>('COPY_TO_CART');
/** The cart as the server holds it. */
export const setCartDetails = createAction<CartItem[]>('SET_RAW_CART');

export const setSystematicTransactions = createAction<SystematicTransactions>(
  'SET_SYSTEMATIC_TRANSACTIONS',
);
export const setSelectedSystematicTransactions = createAction<{
  type: SystematicType;
  requestId: RequestId;
  isSelected: boolean;
}>('SET_SELECTED_SYSTEMATIC_TRANSACTIONS');
export const resetSelectedSystematicTransactions = createAction<{ type: SystematicType }>(
  'RESET_SELECTED_SYSTEMATIC_TRANSACTIONS',
);

export const setFatcaMaster = createAction<FatcaMasters>('SET_FATCA_MASTER');
export const setViewFatca = createAction<FatcaDeclaration>('SET_VIEW_FATCA');
/** What the customer declares. The bank doesn't have it yet. */
export const declare = createAction<FatcaDeclaration>('DECLARE');
/** An order was placed with it: from now on what the bank has counts again. */
export const endDeclaring = createAction('END_DECLARING');
export const setNomineeDetails = createAction(
  'SET_NOMINEE_DETAILS',
  ({
    nomineeDetails = [],
    existingNomineeDetails = [],
    wantNomination = false,
    applyExistingNominee = false,
  }: Partial<NomineeDetails>): { payload: NomineeDetails } => ({
    payload: { nomineeDetails, existingNomineeDetails, wantNomination, applyExistingNominee },
  }),
);

/** Orders name those that the bank has registered, until the customer chooses others. */
export const nameRegistered = (nominees: Nominee[]) =>
  setNomineeDetails({
    nomineeDetails: nominees,
    existingNomineeDetails: nominees,
    wantNomination: true,
    applyExistingNominee: nominees.length > 0,
  });

export const setCvlStatus = createAction<KycStatus>('SET_CVL_STATUS');
export const setOrderHistoryReport = createAction(
  'SET_ORDER_HISTORY',
  (type: OrderStatus, reports: OrderHistoryRecord[]) => ({ payload: { type, reports } }),
);

/** Records a step towards an order, unless one of the same priority was reached before. */
export const updateCrmScreens = createAction<CrmScreen>('UPDATE_CRM_SCREENS');
/** True once a purchase or SIP was ordered, which ends the drop-off lead. */
export const updateCrmOrderStatus = createAction<boolean>('UPDATE_CRM_ORDER_STATUS');
