import { combineReducers, configureStore, type Middleware } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import type { AccountEntry } from '../../shell/startRecord';
import type { DashboardReply, MonthRentFigures } from './dashboardReply';
import type { DropdownItem } from './dropdownItem';
import type { BankAccount, LandlordTenant } from './party';
import type { ListedPayment } from './payment';
import type { RentProperty } from './property';
import type { LockerDocument, RentReminder } from './records';

/** What a property has paid and owes, on the classic dashboards. */
export interface PropertyPaymentSummary {
  id: number;
  name: string;
  paidAmount: number;
  unpaidAmount: number;
  totalAmount: number;
}

export interface MonthMenu {
  visible: boolean;
  selectedMonthlbl: string;
}

/** How an owner collects, and how a tenant pays: the section that is open. */
export type CollectMode = 'vpa' | 'netbank';
export type PayMode = 'account' | 'vpa' | 'debitcard' | '';

export interface RentState {
  accountDetailsData: BankAccount;
  properties: RentProperty[];
  landLords: LandlordTenant[];
  tenants: LandlordTenant[];
  reminders: RentReminder[];
  propertiesDropDown: DropdownItem[];
  recentTransacs: ListedPayment[];
  dashboardData: Partial<DashboardReply>;
  landLordAccsDropDown: DropdownItem[];
  tenantsAccsDropDown: DropdownItem[];
  formattedProperties: Record<string, RentProperty>;
  /** "TNT" tenant, "LRD" owner, "LNT" both, "NON" not chosen yet. */
  tagging: string;
  /** The side shown. */
  isTenant: boolean;
  dashboardDataArr: MonthRentFigures | PropertyPaymentSummary[];
  lockerData: LockerDocument[];
  accounts: AccountEntry[];
  payees: unknown[];
  rentMonths: unknown[];
  recentTransactions: ListedPayment[];
  upComingTransactions: ListedPayment[];
  dashMonthMenuProps: MonthMenu;
  crexpanded: CollectMode;
  prexpanded: PayMode;
}

export const initialState: RentState = {
  accountDetailsData: {},
  properties: [],
  landLords: [],
  tenants: [],
  reminders: [],
  propertiesDropDown: [],
  recentTransacs: [],
  dashboardData: {},
  landLordAccsDropDown: [],
  tenantsAccsDropDown: [],
  formattedProperties: {},
  tagging: '',
  isTenant: true,
  dashboardDataArr: { payments: [] },
  lockerData: [],
  accounts: [],
  payees: [],
  rentMonths: [],
  recentTransactions: [],
  upComingTransactions: [],
  dashMonthMenuProps: { visible: false, selectedMonthlbl: 'Select' },
  crexpanded: 'vpa',
  prexpanded: '',
};

interface DashboardFields {
  dashboardData: Partial<DashboardReply>;
  landlords: LandlordTenant[];
  tenants: LandlordTenant[];
  landlordsDD: DropdownItem[];
  tenantsDD: DropdownItem[];
  properties: RentProperty[];
  propertiesDD: DropdownItem[];
}

type ModDashboardFields = Pick<
  RentState,
  | 'dashboardData'
  | 'rentMonths'
  | 'dashboardDataArr'
  | 'recentTransactions'
  | 'upComingTransactions'
  | 'dashMonthMenuProps'
  | 'landLords'
  | 'tenants'
  | 'tenantsAccsDropDown'
  | 'landLordAccsDropDown'
>;

/** The fields that each action replaces. Nothing is ever merged into an old value. */
const changes = {
  ACCOUNT_DETAILS_DATA: (accountDetailsData: BankAccount) => ({ accountDetailsData }),
  USER_PROPERTIES: (properties: RentProperty[]) => ({ properties }),
  USER_LANDLORDS: (landLords: LandlordTenant[]) => ({ landLords }),
  USER_TENANTS: (tenants: LandlordTenant[]) => ({ tenants }),
  USER_REMAINDERS: (reminders: RentReminder[]) => ({ reminders }),
  USER_PROPERTIES_DD: (propertiesDropDown: DropdownItem[]) => ({ propertiesDropDown }),
  USER_RECENT_TRANS: (recentTransacs: ListedPayment[]) => ({ recentTransacs }),
  USER_DASHBOARD_DATA: (payload: DashboardFields) => ({
    dashboardData: payload.dashboardData,
    landLords: payload.landlords,
    tenants: payload.tenants,
    landLordAccsDropDown: payload.landlordsDD,
    tenantsAccsDropDown: payload.tenantsDD,
    properties: payload.properties,
    propertiesDropDown: payload.propertiesDD,
  }),
  USER_LANDLORDS_ACC_DD: (landLordAccsDropDown: DropdownItem[]) => ({ landLordAccsDropDown }),
  USER_TENANTS_ACC_DD: (tenantsAccsDropDown: DropdownItem[]) => ({ tenantsAccsDropDown }),
  USER_TAGGING: (tagging: string) => ({ tagging }),
  USER_TYPE: (isTenant: boolean) => ({ isTenant }),
  FORMATTED_PROPERTIES: (formattedProperties: Record<string, RentProperty>) => ({
    formattedProperties,
  }),
  UPDATE_DASHBOARD_DATA_ARR: (dashboardDataArr: RentState['dashboardDataArr']) => ({
    dashboardDataArr,
  }),
  UPDATE_LOCKER_DATA: (lockerData: LockerDocument[]) => ({ lockerData }),
  UPDATE_PAYEELIST: (payees: unknown[]) => ({ payees }),
  UPDATE_USERTYPE_TAG: (payload: { type: boolean; tagging: string }) => ({
    isTenant: payload.type,
    tagging: payload.tagging,
  }),
  UPDATE_RENT_MONTHS_DATA_ARR: (payload: {
    dashboardDataArr: unknown[];
    dashMonthMenuProps: MonthMenu;
  }) => ({
    rentMonths: payload.dashboardDataArr,
    dashMonthMenuProps: payload.dashMonthMenuProps,
  }),
  UPDATE_MOD_DATA_DASH: (payload: ModDashboardFields) => ({
    dashboardData: payload.dashboardData,
    rentMonths: payload.rentMonths,
    dashboardDataArr: payload.dashboardDataArr,
    recentTransactions: payload.recentTransactions,
    upComingTransactions: payload.upComingTransactions,
    dashMonthMenuProps: payload.dashMonthMenuProps,
    landLords: payload.landLords,
    tenants: payload.tenants,
    tenantsAccsDropDown: payload.tenantsAccsDropDown,
    landLordAccsDropDown: payload.landLordAccsDropDown,
  }),
  UPDATE_DASH_MENU_PROPS: ({ dashMonthMenuProps }: { dashMonthMenuProps: MonthMenu }) => ({
    dashMonthMenuProps,
  }),
  UPDATE_CR_EXPANDED: ({ crexpanded }: { crexpanded: CollectMode }) => ({ crexpanded }),
  UPDATE_PR_EXPANDED: ({ prexpanded }: { prexpanded: PayMode }) => ({ prexpanded }),
} satisfies Record<string, (payload: never) => Partial<RentState>>;

type Changes = typeof changes;

export type RentAction = {
  [Type in keyof Changes]: { type: Type; payload: Parameters<Changes[Type]>[0] };
}[keyof Changes];

const restart = 'RENT_RESTART';

export function userReducer(
  state: RentState = initialState,
  action: { type: string; payload?: unknown },
): RentState {
  if (action.type === restart) return initialState;
  if (!Object.hasOwn(changes, action.type)) return state;
  const change = changes[action.type as keyof Changes] as (payload: unknown) => Partial<RentState>;
  return { ...state, ...change(action.payload) };
}

const rentRootReducer = combineReducers({ userReducer });

/** Names what happens, while developing. The payloads hold accounts and stay out of it. */
const logging: Middleware = () => next => action => {
  console.debug('rent', (action as { type: string }).type);
  return next(action);
};

/** The store itself, for the provider around the screens. */
export const reduxStore = configureStore({
  reducer: rentRootReducer,
  middleware: standard => {
    const stages = standard({ serializableCheck: false, immutableCheck: false });
    return __DEV__ ? stages.concat(logging) : stages;
  },
});

/** What the rent screens share, as long as the host's screen lives. */
export const rentStore = {
  dispatch: (action: RentAction) => reduxStore.dispatch(action),
  /** The state of this moment. What a screen draws comes from `useRentState`. */
  read: () => reduxStore.getState().userReducer,
  /** The host may keep the program loaded between two customers. */
  restart: () => reduxStore.dispatch({ type: restart }),
};

/**
 * Reads from the store, and draws the screen anew when what it reads has changed. Read a field as it
 * is and filter it in the screen: a list made in `read` counts as changed with every action.
 */
export function useRentState<Value>(read: (state: RentState) => Value): Value {
  return useSelector((state: { userReducer: RentState }) => read(state.userReducer));
}
