import { figureOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { ExchangeFailure } from '../gateway/gateway';
import { cartModes, type FundData, orderChannel } from '../orderLines';
import { type CartItem, readCartItem } from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { copyToCart, setCart, setCartDetails } from '../store/actions';
import { store } from '../store/store';
import {
  type Answer,
  asClient,
  callService,
  done,
  isAccepted,
  isRefused,
  outdate,
  readResponse,
  refused,
  rowsOf,
  selectedClient,
  unexpected,
} from './service';

/** Scheme names go out without their first apostrophe, as the back office has them. */
export const withoutApostrophe = (name: string | undefined) => name?.replace("'", '');

function requestOf(fund: FundData, CartReferenceNumber: number) {
  const isBranded = fund.MarivelSIP === 'Y';
  const { MarivelSIPTenure = '', SWPSchemecode = '', SWPAmount = '', SWPEndDate = '' } = fund;
  return {
    ...asClient(),
    CartReferenceNumber,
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

type LineId = string | number;

/**
 * Adds a line to the server's cart, changes its start date or deletes it. When the answer was lost, what the cart shows is
 * done. While the cart can't be loaded either, nobody knows: the same change then looks there before it is sent again.
 */
export async function saveInvestmentCart(change: FundData): Promise<Answer<LineId>> {
  const { unsureChanges } = Globals;
  const key = JSON.stringify([selectedClient()?.MWIClientCode, change]);
  const earlier = unsureChanges[key];
  const found = earlier === undefined ? undefined : await lookFor(change, earlier);
  const answer = found ?? (await send(change, key));
  if (answer.ended !== 'unknown') delete unsureChanges[key];
  return answer;
}

async function send(change: FundData, key: string): Promise<Answer<LineId>> {
  const reference = getRandomNumber(9);
  // Noted before it goes out: the program may be started anew while the bank is still at work.
  Globals.unsureChanges[key] = reference;
  const answer = await saveLine(requestOf(change, reference));
  if (answer.ended === 'done') {
    changes += 1;
    outdate(CART);
  }
  return answer.ended === 'unknown' ? ((await lookFor(change, reference)) ?? answer) : answer;
}

const MAYBE_CHANGED =
  'We could not find out whether your cart has changed. Please look into it before you try again.';

/** Whether the cart shows that a change was made; nothing when it doesn't. */
async function lookFor(change: FundData, reference: number): Promise<Answer<LineId> | undefined> {
  const cart = await fetchInvestmentCart();
  if (cart.ended !== 'done') return { ended: 'unknown', text: MAYBE_CHANGED };
  const result = changedLine(cart.result, change, reference);
  return result === undefined ? undefined : { ended: 'done', result };
}

/** The line that is as a change wanted it: added, moved to its day, or gone. */
function changedLine(
  cart: CartItem[],
  { Mode, ICDID = '', StartDate }: FundData,
  reference: number,
): LineId | undefined {
  if (Mode === cartModes.add) {
    return cart.find(line => String(line.CartReferenceNumber) === String(reference))?.ICDID;
  }
  const line = cart.find(one => one.ICDID === ICDID);
  const isMade = Mode === cartModes.delete ? !line : line?.StartDate === StartDate;
  return isMade ? ICDID : undefined;
}

function saveLine(body: ReturnType<typeof requestOf>) {
  return callService<LineId>({
    path: 'saveInvestment',
    urlType: 'v1',
    busy: 'addToCartLoading',
    body,
    client: selectedClient(),
    read(reply) {
      const response = readResponse(reply, readSavedLine);
      if (isRefused(response)) return refused(response.ErrorDescription);
      const [line] = response.Data ?? [];
      if (line?.ICDID) return done(line.ICDID, ...cartChanges(body, line.ICDID));
      if (line?.Description) return refused(line.Description);
      return { answer: { ended: 'unknown', text: technicalGlitch('(#023)') } };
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

const CART = 'getInvestment';

/** How often the customer has changed the cart. */
let changes = 0;

/** Loads the cart as the server holds it: anew when the customer has changed it meanwhile. */
export async function fetchInvestmentCart(): Promise<Answer<CartItem[]>> {
  const before = changes;
  const answer = await loadCart();
  return changes === before ? answer : fetchInvestmentCart();
}

/** For after an order: what was known of the cart counts no more, also when it can't be loaded. */
export function reloadCart() {
  outdate(CART);
  store.dispatch(setCartDetails([]));
  store.dispatch(copyToCart([]));
  fetchInvestmentCart();
}

function loadCart() {
  return callService({
    path: CART,
    urlType: 'v1',
    body: asClient(6),
    events: CART,
    client: selectedClient(),
    snapshotOf: CART,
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
