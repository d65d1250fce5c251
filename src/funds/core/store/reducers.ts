import { type AnyAction, combineReducers, createReducer } from '@reduxjs/toolkit';
import type { CrmScreen } from '../crmPriority';
import { NON_KYC_USER_MSG } from '../failureTexts';
import { emptyFatcaMasters } from '../fatcaMasters';
import type { HostParams } from '../hostParams';
import {
  type AllocationRecord,
  type CartItem,
  type ClientCodeRecord,
  type DebitAccount,
  type FatcaDeclaration,
  type KycStatus,
  type Nominee,
  type NomineeDetails,
  type OrderHistoryRecord,
  type OrderStatus,
  type Portfolio,
  type RebalancingLine,
  type RequestId,
  type RiskProfileRecord,
  type SchemeRecord,
  type SystematicTransactions,
  type SystematicType,
  systematicTypes,
} from '../records';
import * as actions from './actions';

const user = createReducer(
  {
    userData: [] as ClientCodeRecord[],
    clientCode: null as ClientCodeRecord | null,
    bankAccounts: [] as DebitAccount[],
    zelmarquinParams: {} as HostParams,
    /** An order is out, or how it ended is still being read. */
    isOrdering: false,
  },
  builder =>
    builder
      .addCase(actions.setClientIdentification, (state, { payload }) => {
        state.userData = payload;
      })
      .addCase(actions.selectClientCode, (state, { payload }) => {
        // Another record for every choice: what is known of the bank's belongs to it.
        state.clientCode = { ...payload };
      })
      .addCase(actions.setBankAccounts, (state, { payload }) => {
        state.bankAccounts = payload;
      })
      .addCase(actions.setZelmarquinParams, (state, { payload }) => {
        state.zelmarquinParams = payload;
      })
      .addCase(actions.setOrdering, (state, { payload }) => {
        state.isOrdering = payload;
      }),
);

/** Besides its two own fields, the slice has one record for each client code. */
interface RiskProfileState {
  changeRiskProfile: boolean;
  assetAllocationData?: AllocationRecord[];
  [clientCode: string]: unknown;
}

const riskProfile = createReducer({ changeRiskProfile: false } as RiskProfileState, builder =>
  builder
    .addCase(actions.setRiskProfile, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(actions.setAssetAllocation, (state, { payload }) => {
      state.assetAllocationData = payload;
    })
    .addCase(actions.setChangeRiskProfile, state => {
      state.changeRiskProfile = !state.changeRiskProfile;
    }),
);

const schemeLists = (...categories: string[]): Record<string, SchemeRecord[]> =>
  Object.fromEntries(categories.map(category => [category, []]));
const caps = ['ELSS', 'Large cap', 'Mid cap', 'Small cap', 'Multi cap', 'Liquid', 'NFO'];

const fund = createReducer({ funds: schemeLists('Equity', 'Debt', 'Hybrid', ...caps) }, builder =>
  builder.addCase(actions.setFunds, (state, { payload }) => {
    state.funds[payload.category] = payload.searchSchemes ?? [];
  }),
);

const searchSchemes = createReducer(
  { schemes: schemeLists('Equity', 'Debt', 'Balanced', ...caps) },
  builder =>
    builder.addCase(actions.setSearchSchemes, (state, { payload }) => {
      state.schemes[payload.category] = payload.newSearchSchemes ?? [];
    }),
);

const portfolio = createReducer({} as Record<string, Portfolio | null | undefined>, builder =>
  builder.addCase(actions.setPortfolioDetails, (state, { payload }) => ({ ...state, ...payload })),
);

const rebalancedPortfolio = createReducer({} as Record<string, RebalancingLine[] | null>, builder =>
  builder.addCase(actions.setRebalancedPortfolio, (state, { payload }) => ({
    ...state,
    ...payload,
  })),
);

const cart = createReducer(
  { cartItems: [] as CartItem[], investmentCartItems: [] as CartItem[] },
  builder =>
    builder
      .addCase(actions.setCart, (state, { payload }) => {
        state.cartItems =
          'delete' in payload
            ? state.cartItems.filter(item => item.ICDID !== payload.ICDID)
            : [...state.cartItems, payload];
      })
      .addCase(actions.copyToCart, (state, { payload }) => {
        state.cartItems = payload;
      })
      .addCase(actions.setCartDetails, (state, { payload }) => {
        state.investmentCartItems = payload;
      }),
);

/** A list for each kind of plan, none with anything in it. */
const noPlans = <Row>() =>
  Object.fromEntries(systematicTypes.map(type => [type, []])) as unknown as Record<
    SystematicType,
    Row[]
  >;

const systematicTransactions = createReducer(
  {
    systematicTransactionsData: noPlans(),
    selectedSystematicTransactions: noPlans<RequestId>(),
  } as {
    systematicTransactionsData: SystematicTransactions;
    /** Which plans the customer has ticked, in that order. */
    selectedSystematicTransactions: Record<SystematicType, RequestId[]>;
  },
  builder =>
    builder
      .addCase(actions.setSystematicTransactions, (state, { payload }) => {
        state.systematicTransactionsData = payload;
      })
      .addCase(actions.setSelectedSystematicTransactions, (state, { payload }) => {
        const { type, requestId, isSelected } = payload;
        const others = state.selectedSystematicTransactions[type].filter(id => id !== requestId);
        state.selectedSystematicTransactions[type] = isSelected ? [...others, requestId] : others;
      })
      .addCase(actions.resetSelectedSystematicTransactions, (state, { payload }) => {
        state.selectedSystematicTransactions[payload.type] = [];
      }),
);

/** The FATCA declaration of a client about whom the server knows nothing. */
export const emptyDeclaration = (): FatcaDeclaration => ({
  FatcaDetails: [],
  HUFDetails: { NoOfUBOs: 0, EntityInvolved: 0, UBODetails: [] },
  IsHuf: 0,
  FathersName: null,
  Gender: null,
  ApplicantFatherOrSpouse: null,
  ApplicantMaidenFirstName: null,
  ApplicantMotherName: null,
  MaritalStatus: null,
  Nationality: null,
});

const noNominees: Nominee[] = [];

const fatca = createReducer(
  {
    fatcaMaster: emptyFatcaMasters(),
    viewFatca: emptyDeclaration(),
    /** The customer has declared what no order has gone out with yet. Until then nothing replaces it. */
    hasDeclared: false,
    nominee: {
      nomineeDetails: noNominees,
      existingNomineeDetails: noNominees,
      wantNomination: false,
      applyExistingNominee: false,
    } as NomineeDetails,
  },
  builder =>
    builder
      .addCase(actions.setFatcaMaster, (state, { payload }) => {
        state.fatcaMaster = payload;
      })
      .addCase(actions.setViewFatca, (state, { payload }) => {
        if (!state.hasDeclared) state.viewFatca = payload;
      })
      .addCase(actions.declare, (state, { payload }) => {
        state.viewFatca = payload;
        state.hasDeclared = true;
      })
      .addCase(actions.endDeclaring, state => {
        state.hasDeclared = false;
      })
      .addCase(actions.setNomineeDetails, (state, { payload }) => {
        state.nominee = payload;
      }),
);

const cvl = createReducer(
  { cvlStatus: { isKyc: false, transAllowed: false, errMsg: NON_KYC_USER_MSG } as KycStatus },
  builder =>
    builder.addCase(actions.setCvlStatus, (state, { payload }) => {
      state.cvlStatus = payload;
    }),
);

const report = createReducer(
  {
    orderHistory: { inProcess: [], processed: [], failed: [] } as Record<
      OrderStatus,
      OrderHistoryRecord[]
    >,
  },
  builder =>
    builder.addCase(actions.setOrderHistoryReport, (state, { payload }) => {
      state.orderHistory[payload.type] = payload.reports;
    }),
);

const crm = createReducer({ crmScreens: [] as CrmScreen[], crmOrderPlaced: false }, builder =>
  builder
    .addCase(actions.updateCrmScreens, (state, { payload }) => {
      const reached = state.crmScreens.some(screen => screen.priority === payload.priority);
      if (!reached) state.crmScreens.push(payload);
    })
    .addCase(actions.updateCrmOrderStatus, (state, { payload }) => {
      state.crmOrderPlaced = payload;
    }),
);

const slices = combineReducers({
  user,
  riskProfile,
  fund,
  portfolio,
  rebalancedPortfolio,
  cart,
  systematicTransactions,
  fatca,
  searchSchemes,
  cvl,
  report,
  crm,
});

export type RootState = ReturnType<typeof slices>;

export function rootReducer(state: RootState | undefined, action: AnyAction): RootState {
  if (actions.restart.match(action)) return slices(undefined, action);
  const isOther = state && actions.selectClientCode.match(action);
  return slices(isOther ? withoutFormerClient(state, action.payload) : state, action);
}

/** What belongs to one client must not be seen, or ordered, under the next one. */
function withoutFormerClient(state: RootState, next: ClientCodeRecord): RootState {
  const former = state.user.clientCode;
  if (!former || former.MWIClientCode === next.MWIClientCode) return state;
  return {
    ...state,
    user: { ...state.user, bankAccounts: [] },
    cart: cart.getInitialState(),
    systematicTransactions: systematicTransactions.getInitialState(),
    report: report.getInitialState(),
    fatca: {
      ...fatca.getInitialState(),
      fatcaMaster: state.fatca.fatcaMaster,
      viewFatca: { ...emptyDeclaration(), isValid: false },
    },
    cvl: former.Pan_no === next.Pan_no ? state.cvl : cvl.getInitialState(),
  };
}

/** Until the customer has chosen others, or none, an order names the nominees that are registered. */
export const namesRegistered = ({ nomineeDetails, existingNomineeDetails }: NomineeDetails) =>
  nomineeDetails === existingNomineeDetails;

const chosenCode = ({ user }: RootState) => user.clientCode?.MWIClientCode ?? '';

/** The chosen client's risk profile, when there is one that holds. */
export const clientRiskProfile = (state: RootState) =>
  state.riskProfile[chosenCode(state)] as RiskProfileRecord | undefined;

/** What the chosen client holds: nothing until it has been loaded, null when that failed. */
export const clientPortfolio = (state: RootState) => state.portfolio[chosenCode(state)];

/** What the adviser would change in it: nothing until it has been loaded, null when that failed. */
export const clientAdvice = (state: RootState) => state.rebalancedPortfolio[chosenCode(state)];
