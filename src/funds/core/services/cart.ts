import { figureOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { ExchangeFailure } from '../gateway/gateway';
import { cartModes, type FundData, orderChannel } from '../orderLines';
import { type CartItem, readCartItem } from '../records';
import { getRandomNumber } from '../requestParts';
import { copyToCart, setCart, setCartDetails } from '../store/actions';
import { store } from '../store/store';
import {
  type Answer,
  asClient,
  callService,
  done,
  isAccepted,
  isRefused,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
  unexpected,
} from './service';

/** Scheme names go out without their first apostrophe, as the back office has them. */
export const withoutApostrophe = (name: string | undefined) => name?.replace("'", '');

function requestOf(fund: FundData) {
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
    ParentChannelID: orderChannel(),
    ...(isBranded && {
      MarivelSIPTenure,
      SWPSchemecode,
      SWPAmount,
      SWPEndDate,
      MarivelSIP: 'Y',
    }),
  };
}

const readSavedLine = recordReader({ ICDID: figureOf, Description: textOf });

/**
 * Adds a line to the server's cart, changes its start date or deletes it. When the answer was lost, the cart is loaded:
 * a new line that is in it was added, and must not be added again.
 */
export async function saveInvestmentCart(fundData: FundData): Promise<Answer<string | number>> {
  const body = requestOf(fundData);
  const answer = await saveLine(body);
  if (answer.ended !== 'unknown') return answer;
  const cart = await fetchInvestmentCart();
  const lines = cart.ended === 'done' ? cart.result : [];
  const reference = String(body.CartReferenceNumber);
  const added = lines.find(line => String(line.CartReferenceNumber) === reference);
  return added ? { ended: 'done', result: added.ICDID } : answer;
}

function saveLine(body: ReturnType<typeof requestOf>) {
  const failure = technicalGlitch('(#023)');
  return callService({
    path: 'saveInvestment',
    urlType: 'v1',
    busy: 'addToCartLoading',
    body,
    client: selectedClient(),
    read(reply) {
      const response = readResponse(reply, readSavedLine);
      if (isRefused(response)) return refused(response.ErrorDescription);
      const [line] = response.Data ?? [];
      if (!line?.ICDID) return refused(line?.Description || failure);
      return done(line.ICDID, ...cartChanges(body, line.ICDID));
    },
    lost: error => (error instanceof ExchangeFailure && plainText(error.body)) || LOST,
  });
}

const LOST = 'Somthing went wrong';

/** What a server says in words. A gateway may answer with a page of its own, which is no text for a customer. */
function plainText(body: unknown): string {
  return typeof body === 'string' && !/<[a-z!/?]/i.test(body) ? body.trim() : '';
}

/** Other lines may have changed since the request went out: what counts is the cart of now. */
function cartChanges(body: ReturnType<typeof requestOf>, savedId: string | number) {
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

/** Loads the cart as the server holds it. */
export function fetchInvestmentCart() {
  return callService({
    path: 'getInvestment',
    urlType: 'v1',
    body: asClient(6),
    events: 'getInvestment',
    client: selectedClient(),
    isSnapshot: true,
    read(reply) {
      const response = readResponse(reply, readServerLine);
      const lines = rowsOf(response);
      if (!isAccepted(response)) return unexpected(response.ErrorDescription);
      const shown = lines.map(line => ({ ...line, schemeCode: line.FundCode }));
      return done(lines, setCartDetails(lines), copyToCart(shown));
    },
    lost: 'Some unexpected error occured',
  });
}

/** The server spells the reference of a line in its own way. */
function readServerLine(row: unknown): CartItem {
  const line: CartItem = readCartItem(row);
  return { ...line, CartReferenceNumber: figureOf(line.CartRerefenceNumber) };
}
