import { getParentChannelID } from '../clients';
import { technicalGlitch } from '../failureTexts';
import { ExchangeFailure } from '../gateway/gateway';
import type { CartItem } from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { copyToCart, setCart, setCartDetails } from '../store/actions';
import { store } from '../store/store';
import type { TransactionType } from '../transactionTypes';
import type { PortfolioRequest } from './portfolio';
import {
  asClient,
  hasRows,
  isAccepted,
  isRefused,
  type PairCallback,
  refusalText,
  type ServiceResponse,
  selectedClient,
  service,
} from './service';

export const cartModes = { add: 1, changeDate: 2, delete: 3 } as const;

/** A line of the cart as a screen gives it. */
export interface FundData {
  Mode: (typeof cartModes)[keyof typeof cartModes];
  /** The server's id of a line that exists already. */
  ICDID?: string | number;
  TransactionType?: TransactionType;
  AllorPartial?: string;
  AmountOrUnit?: string;
  CostofInvestment?: string;
  DividendOption?: string;
  FolioNo?: string;
  Frequency?: string;
  FundCode?: string;
  FundName?: string;
  FundOption?: string;
  IsDividend?: string | number;
  NoofMonth?: string | number;
  Period?: string;
  /** YYYYMMDD */
  StartDate?: string;
  TargetFundCode?: string;
  TargetFundName?: string;
  TxnAmountUnit?: string | number;
  MarivelSIP?: string;
  MarivelSIPTenure?: string | number;
  SWPSchemecode?: string;
  SWPAmount?: string | number;
  SWPEndDate?: string;
}

/** Scheme names go out without their first apostrophe, as the back office has them. */
export const withoutApostrophe = (name: string | undefined) => name?.replace("'", '');

function cartLine(fund: FundData) {
  const isBranded = fund.MarivelSIP === 'Y';
  const { MarivelSIPTenure = '', SWPSchemecode = '', SWPAmount = '', SWPEndDate = '' } = fund;
  return {
    ...asClient(),
    CartReferenceNumber: getRandomNumber(9),
    Mode: fund.Mode,
    ICDID: fund.ICDID,
    TransactionType: fund.TransactionType,
    AllorPartial: fund.AllorPartial ?? '',
    AmountOrUnit: fund.AmountOrUnit ?? '',
    CostofInvestment: fund.CostofInvestment ?? '',
    DividendOption: fund.DividendOption,
    FolioNo: fund.FolioNo,
    Frequency: fund.Frequency,
    FundCode: fund.FundCode,
    FundName: withoutApostrophe(fund.FundName),
    FundOption: fund.FundOption,
    IsDividend: fund.IsDividend,
    NoofMonth: fund.NoofMonth ?? '',
    Period: fund.Period ?? '',
    StartDate: fund.StartDate ?? '',
    TargetFundCode: fund.TargetFundCode ?? '',
    TargetFundName: fund.TargetFundName ?? '',
    TxnAmountUnit: fund.TxnAmountUnit ?? '',
    ParentChannelID: getParentChannelID(Globals.DelvoraFlag, selectedClient()?.IsNRIClient),
    ...(isBranded && {
      MarivelSIPTenure,
      SWPSchemecode,
      SWPAmount,
      SWPEndDate,
      MarivelSIP: 'Y',
    }),
  };
}

interface SavedLine {
  ICDID?: string | number;
  Description?: string;
}

/** Adds a line to the server's cart, changes its start date or deletes it. */
export function saveInvestmentCart({
  fundData,
  callbackFunc,
}: {
  fundData: FundData;
  callbackFunc: PairCallback<SavedLine[]>;
}) {
  const body = cartLine(fundData);
  const failure = technicalGlitch('(#023)');
  return service({
    path: 'saveInvestment',
    urlType: 'v1',
    busy: 'addToCartLoading',
    body,
    client: selectedClient(),
    callbackFunc,
    read(reply: ServiceResponse<SavedLine>) {
      if (isRefused(reply)) return { answer: [refusalText(reply)] };
      if (!hasRows(reply)) return { answer: [failure] };
      const { ICDID, Description } = reply.Data[0];
      if (!ICDID) return { answer: [Description || failure] };
      return { answer: [null, reply.Data], after: cartChanges(body, ICDID) };
    },
    failed(error) {
      const text = error instanceof ExchangeFailure ? error.body : undefined;
      return { answer: [(typeof text === 'string' && text) || 'Somthing went wrong'] };
    },
  });
}

/** Other lines may have changed since the request went out: what counts is the cart of now. */
function cartChanges(body: ReturnType<typeof cartLine>, savedId: string | number) {
  const { ICDID = savedId, Mode, StartDate, FundCode } = body;
  if (Mode === cartModes.add) return [setCart({ ...body, schemeCode: FundCode, ICDID: savedId })];
  const serverCart = store.getState().cart.investmentCartItems;
  const isLine = (item: CartItem) => item.ICDID === ICDID;
  if (Mode === cartModes.changeDate) {
    return [setCartDetails(serverCart.map(item => (isLine(item) ? { ...item, StartDate } : item)))];
  }
  return [
    setCart({ delete: true, ICDID }),
    setCartDetails(serverCart.filter(item => !isLine(item))),
  ];
}

type ServerLine = CartItem & { CartRerefenceNumber?: string | number };

/** Loads the cart as the server holds it. */
export function fetchInvestmentCart({
  data,
  callbackFunc,
}: {
  data: PortfolioRequest;
  callbackFunc?: PairCallback<CartItem[]>;
}) {
  return service({
    path: 'getInvestment',
    urlType: 'v1',
    body: data,
    events: 'getInvestment',
    client: selectedClient(),
    callbackFunc,
    read(reply: ServiceResponse<ServerLine> & { Data: ServerLine[] }) {
      const lines = reply.Data.map(line => ({
        ...line,
        CartReferenceNumber: line.CartRerefenceNumber,
      }));
      if (!isAccepted(reply)) {
        return { event: 'success_with_unexpected_response', answer: [refusalText(reply)] };
      }
      const shown = lines.map(line => ({ ...line, schemeCode: line.FundCode }));
      return { answer: [null, lines], after: [setCartDetails(lines), copyToCart(shown)] };
    },
    failed: { answer: ['Some unexpected error occured', null] },
  });
}
