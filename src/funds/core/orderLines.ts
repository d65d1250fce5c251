import type { Flag } from '../../common/flags';
import { isSet } from '../../common/flags';
import type { Day } from '../../common/kolkata';
import { getParentChannelID } from './clients';
import { dayText } from './orderDays';
import type { CartItem, Nominee, SchemeRecord } from './records';
import { getRandomNumber } from './requestParts';
import { Globals } from './session';
import { store } from './store/store';
import { isBuy, type TransactionType } from './transactionTypes';

type Figure = string | number;

/** What is bought, sold or moved, as the cart and orders have it. */
export interface Transaction {
  TransactionType?: TransactionType;
  /** "A" for all of a folio, "P" for a part. */
  AllorPartial?: string;
  /** "U" when `TxnAmountUnit` counts units. */
  AmountOrUnit?: string;
  TxnAmountUnit?: Figure;
  CostofInvestment?: Figure;
  FundCode?: string;
  FundName?: string;
  FundCategory?: string;
  FundOption?: string;
  IsDividend?: Flag;
  DividendOption?: string;
  TargetFundCode?: string;
  TargetFundName?: string;
  /** Empty for a new folio. */
  FolioNo?: string;
  /** A letter. */
  Frequency?: string;
  /** How many payments a plan has; that of an FIP stands in `Period`. */
  NoofMonth?: Figure;
  Period?: Figure;
  /** YYYYMMDD */
  StartDate?: string;

  /** "Y" for a plan that pays an income after the SIP; what follows belongs to it. */
  MarivelSIP?: string;
  MarivelSIPTenure?: Figure;
  SWPSchemecode?: string;
  SWPAmount?: Figure;
  SWPEndDate?: string;
  /** For the result only: the order goes out without it. */
  SWPFundName?: string;
}

/** A line for the cart. The service adds who asks. */
export interface FundData extends Transaction {
  Mode: (typeof cartModes)[keyof typeof cartModes];
  /** The server's id of a line that exists already. */
  ICDID?: Figure;
}

export const cartModes = { add: 1, changeDate: 2, delete: 3 } as const;

/** A line of an order. */
export interface SaveOrderItem extends Transaction {
  /** 0 from the cart, 1 past it. */
  AddtoCart?: 0 | 1;
  ICDID?: Figure;
  /** Ties the line to its row in the answer. */
  CartReferenceNumber?: Figure;
  ParentChannelID?: string;
  /** What pays for a purchase. */
  BankAccountNumber?: string;
  EmployeeId?: string;
  NomineeDetails?: Partial<Nominee>[];
  GuardianName?: string;
  GuardianPan?: string;
  GuardianRelationship?: string;
  GuardianAddress?: string;
  /** The line of the adviser's plan that it carries out; the order goes out without it. */
  advice?: string;
}

/** What a customer chose for one scheme. */
export interface Purchase {
  type: Extract<TransactionType, 0 | 1 | 6>;
  amount: Figure;
  /** Left out for a new folio. */
  folio?: string;
  /** "P" to pay dividends out, "R" to reinvest them. Left out, it is the scheme's. */
  dividendOption?: string;
  /** Of a SIP or FIP. */
  plan?: { frequency: string; instalments: Figure; start: Day };
  /** What a SIP of so many years pays afterwards, and from which fund. */
  income?: {
    years: string;
    amount: number;
    fund: Pick<SchemeRecord, 'SchemeCode' | 'SCM_SCHEME_NAME'>;
  };
}

type BoughtScheme = Pick<
  SchemeRecord,
  'SchemeCode' | 'SCM_SCHEME_NAME' | 'SchemeCategory' | 'IsDividend' | 'DividendOption'
>;

/** A purchase of a scheme, for `cartLine` or `directOrder`. */
export function purchaseOf(scheme: BoughtScheme, purchase: Purchase): Transaction {
  const { type, amount, folio = '', plan, income } = purchase;
  return {
    TransactionType: type,
    CostofInvestment: amount,
    TxnAmountUnit: amount,
    DividendOption: purchase.dividendOption || scheme.DividendOption || 'P',
    FolioNo: folio,
    FundCode: scheme.SchemeCode,
    FundName: scheme.SCM_SCHEME_NAME,
    FundCategory: scheme.SchemeCategory,
    FundOption: isSet(scheme.IsDividend) ? 'Dividend' : 'Growth',
    IsDividend: scheme.IsDividend,
    Frequency: plan?.frequency ?? '',
    NoofMonth: (type === 1 && plan?.instalments) || '',
    Period: (type === 6 && plan?.instalments) || '',
    StartDate: dayText(plan?.start),
    ...(income && {
      MarivelSIP: 'Y',
      MarivelSIPTenure: income.years,
      SWPSchemecode: income.fund.SchemeCode,
      SWPFundName: income.fund.SCM_SCHEME_NAME,
      SWPAmount: income.amount,
      SWPEndDate: `${LAST_INCOME_MONTH}${dayText(plan?.start).slice(6)}`,
    }),
  };
}

const LAST_INCOME_MONTH = '209912';

/** A new line for the cart. */
export const cartLine = (transaction: Transaction): FundData => ({
  ...transaction,
  Mode: cartModes.add,
  ICDID: 0,
});

/** A line that is ordered at once. Its reference is new each time. */
export const directOrder = (transaction: Transaction): SaveOrderItem => ({
  ...transaction,
  AddtoCart: 1,
  ICDID: '',
  CartReferenceNumber: getRandomNumber(),
  ParentChannelID: orderChannel(),
  BankAccountNumber: '',
});

/** The channel under which the chosen client's orders come in. */
export const orderChannel = () =>
  getParentChannelID(Globals.DelvoraFlag, store.getState().user.clientCode?.IsNRIClient);

/** A line of the server's cart with a new start date. */
export const movedLine = (item: CartItem, start: Day): FundData => ({
  ...changedLine(item),
  Mode: cartModes.changeDate,
  StartDate: dayText(start),
});

export const deletedLine = (item: CartItem): FundData => ({
  ...changedLine(item),
  Mode: cartModes.delete,
});

const changedLine = (item: CartItem) => ({
  ...transactionOf(item),
  ICDID: item.ICDID,
  FundOption: item.FundOption || 'P',
});

/** An order of a line of the server's cart. */
export const cartOrder = (item: CartItem): SaveOrderItem => ({
  ...transactionOf(item),
  AddtoCart: 0,
  ICDID: item.ICDID,
  CartReferenceNumber: item.CartReferenceNumber,
  ParentChannelID: item.ParentChannelID,
  BankAccountNumber: '',
  ...(isSet(item.MarivelSIP) && {
    MarivelSIP: 'Y',
    MarivelSIPTenure: item.MarivelSIPTenure,
    SWPSchemecode: item.MarivelSWPSchemeCode,
    SWPFundName: item.MarivelSWPScheme,
    SWPAmount: item.MarivelSWPAmount,
    SWPEndDate: item.MarivelSWPEndDate,
  }),
});

const transactionOf = (item: CartItem): Transaction => ({
  TransactionType: item.TransactionType,
  AllorPartial: item.AllorPartial,
  AmountOrUnit: item.AmountOrUnit,
  TxnAmountUnit: item.TxnAmountUnit,
  CostofInvestment: item.TxnAmountUnit,
  DividendOption: item.DividendOption,
  FolioNo: item.FolioNo,
  Frequency: item.Frequency,
  FundCode: item.FundCode,
  FundName: item.FundName,
  FundOption: item.FundOption,
  IsDividend: item.IsDividend,
  NoofMonth: item.NoofMonth,
  Period: item.Period,
  StartDate: item.StartDate,
  TargetFundCode: item.TargetFundCode,
  TargetFundName: item.TargetFundName,
});

/** The same line with what pays for it, who inherits it and who helped: all but the nominees for purchases only. */
export function completedOrder(
  line: SaveOrderItem,
  { account, employeeId, nominees }: { account?: string; employeeId?: string; nominees: Nominee[] },
): SaveOrderItem {
  const guardian = nominees.find(one => isSet(one.IsNomineeMinor) && one.GuardianName);
  return {
    ...line,
    GuardianName: guardian?.GuardianName ?? '',
    GuardianPan: guardian?.GuardianPan ?? '',
    GuardianRelationship: guardian?.GuardianRelationship ?? '',
    GuardianAddress: guardian?.GuardianAddress ?? '',
    NomineeDetails: nominees.map(nominee => ({
      NomineeSrno: nominee.NomineeSrno,
      NomineeName: nominee.NomineeName,
      IsNomineeMinor: nominee.IsNomineeMinor,
      NomineeAddress: nominee.NomineeAddress,
      NomineerelationShip: nominee.NomineerelationShip,
      NomineeShare: nominee.NomineeShare,
    })),
    BankAccountNumber: isBuy(line) ? (account ?? '') : '',
    ...(isBuy(line) && employeeId !== undefined && { EmployeeId: employeeId }),
  };
}
