import { figureOf, recordReader, textOf } from '../../../common/reading';
import { technicalGlitch } from '../failureTexts';
import { ExchangeFailure } from '../gateway/gateway';
import { cartModes, type FundData, orderChannel, type Transaction } from '../orderLines';
import { type CartItem, readCartItem } from '../records';
import { getRandomNumber } from '../requestParts';
import { Globals } from '../session';
import { copyToCart, setCart, setCartDetails } from '../store/actions';
import { store } from '../store/store';
import { isBuy } from '../transactionTypes';
import {
  type Answer,
  asClient,
  callService,
  clientCopy,
  done,
  isAccepted,
  isRefused,
  keepInStore,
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

/** The cart as the server holds it, with what was added to it since. */
export const investmentCart = clientCopy({
  ask: fetchInvestmentCart,
  keep: lines => [
    setCartDetails(lines),
    copyToCart(lines.map(line => ({ ...line, schemeCode: line.FundCode }))),
  ],
  read: ({ cart }) => cart.cartItems,
});

/**
 * The cart for a press that orders these lines. A bank may answer an empty one with a code: when it clearly refuses twice,
 * a purchase goes on as beside an empty cart, unless an earlier try may still bring it there. Whatever else is ordered
 * needs the cart.
 */
export async function cartBeside(lines: Transaction[]): Promise<CartItem[] | undefined> {
  const cart = await investmentCart.need();
  const mayBeWithout = lines.length > 0 && lines.every(line => isBuy(line) && !mayStillCome(line));
  if (cart || !mayBeWithout || investmentCart.failure?.ended !== 'refused') return cart;
  const again = await investmentCart.load();
  return again.ended === 'refused' ? [] : investmentCart.need();
}

/** By then, what has gone out is in the cart or never comes there. */
const ARRIVAL = 5 * 60_000;

function mayStillCome(line: Transaction) {
  const isTry = isTryOf({ ...line, Mode: cartModes.add });
  return Globals.cartChanges.find((sent, sentAt) => isTry(sent) && Date.now() < sentAt + ARRIVAL);
}

/** For after an order: nothing is shown as waiting until the bank says that it is. */
export function reloadCart() {
  keepInStore(setCartDetails([]), copyToCart([]));
  investmentCart.changed();
}

/**
 * Adds a line to the server's cart, changes its start date or deletes it. When the answer was lost, what the cart shows is
 * done. While the cart can't be loaded either, nobody knows: the next try then looks there before anything is sent again.
 */
export async function saveInvestmentCart(change: FundData): Promise<Answer<LineId>> {
  const { cartChanges } = Globals;
  const isTry = isTryOf(change);
  const earlier = cartChanges.find(isTry);
  const found = earlier && (await lookFor(change, earlier.reference));
  const answer = found ?? (await send(change));
  if (answer.ended === 'done') cartChanges.strikeOut(isTry);
  const isOther = found?.ended === 'done' && earlier?.change !== JSON.stringify(change);
  return isOther ? { ended: 'refused', text: WAS_ADDED } : answer;
}

/** For two purchases of a fund it is the same, whatever their amounts: the second may be another try of the first. */
function keyOf(change: FundData): string {
  const { Mode, TransactionType, FundCode } = change;
  const isPurchase = Mode === cartModes.add && isBuy(change);
  const what = isPurchase ? { Mode, TransactionType, FundCode } : change;
  return JSON.stringify([selectedClient()?.MWIClientCode, what]);
}

function isTryOf(change: FundData) {
  const key = keyOf(change);
  return (sent: { key: string }) => sent.key === key;
}

const WAS_ADDED =
  'What you added of this fund before is in your cart after all. Please look into it before you add more.';

async function send(change: FundData): Promise<Answer<LineId>> {
  const client = selectedClient();
  const reference = getRandomNumber(9);
  const note = { key: keyOf(change), change: JSON.stringify(change), reference };
  const strikeOut = Globals.cartChanges.note(note);
  const body = requestOf(change, reference);
  const answer = await saveLine(body);
  if (answer.ended === 'done' && client === selectedClient()) {
    investmentCart.changed(() => keepInStore(...cartChanges(body, answer.result)));
  }
  if (answer.ended === 'refused') strikeOut();
  return answer.ended === 'unknown' ? ((await lookFor(change, reference)) ?? answer) : answer;
}

const MAYBE_CHANGED =
  'We could not find out whether your cart has changed. Please look into it before you try again.';

/** Whether the cart shows that a change was made; nothing when it doesn't. */
async function lookFor(change: FundData, reference: number): Promise<Answer<LineId> | undefined> {
  const answer = await investmentCart.changed();
  let cart = answer.ended === 'done' ? answer.result : undefined;
  if (answer.ended === 'refused' && change.Mode === cartModes.add)
    cart = await cartBeside([change]);
  if (!cart) return { ended: 'unknown', text: MAYBE_CHANGED };
  const result = changedLine(cart, change, reference);
  return result === undefined ? undefined : { ended: 'done', result };
}

/** The line that is as a change wanted it: added, moved to its day, or gone. */
function changedLine(
  cart: CartItem[],
  { Mode, ICDID = '', StartDate }: FundData,
  reference: number,
): LineId | undefined {
  if (Mode === cartModes.add) return cart.find(line => hasReference(line, reference))?.ICDID;
  const line = cart.find(one => one.ICDID === ICDID);
  const isMade = Mode === cartModes.delete ? !line : line?.StartDate === StartDate;
  return isMade ? ICDID : undefined;
}

const hasReference = ({ CartReferenceNumber }: CartItem, reference: number | undefined) =>
  reference !== undefined && String(CartReferenceNumber) === String(reference);

/** For a line that the cart may have taken already, though no answer came. */
const earlierTry = (addition: FundData) => Globals.cartChanges.find(isTryOf(addition));

/** Whether the cart has a line because of such a try. */
export const isOwnLine = (line: CartItem, addition: FundData) =>
  hasReference(line, earlierTry(addition)?.reference);

function saveLine(body: ReturnType<typeof requestOf>) {
  return callService<LineId>({
    path: 'saveInvestment',
    body,
    read(reply) {
      const response = readResponse(reply, readSavedLine);
      if (isRefused(response)) return refused(response.ErrorDescription);
      const [line] = response.Data ?? [];
      if (line?.ICDID) return done(line.ICDID);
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

/** Asks for the cart as the server holds it. */
export function fetchInvestmentCart() {
  return callService({
    path: 'getInvestment',
    body: asClient(6),
    events: 'getInvestment',
    read(reply) {
      const response = readResponse(reply, readServerLine);
      if (isAccepted(response)) return done(rowsOf(response));
      if (!isRefused(response)) throw new Error('The reply has no code');
      return unexpected(response.ErrorDescription);
    },
    lost: 'Some unexpected error occured',
  });
}

/** The server spells the reference of a line in its own way. */
function readServerLine(row: unknown): CartItem {
  const line: CartItem = readCartItem(row);
  return { ...line, CartReferenceNumber: figureOf(line.CartRerefenceNumber) };
}
