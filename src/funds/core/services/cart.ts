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
  asSent,
  callService,
  clientCopy,
  done,
  isAccepted,
  isRefused,
  keepInStore,
  listOrNone,
  mayBeDone,
  readResponse,
  refused,
  selectedClient,
  unexpected,
} from './service';

/** Scheme names go out without their first apostrophe, as the back office has them. */
export const withoutApostrophe = (name: string | undefined) => name?.replace("'", '');

function requestOf(fund: FundData, CartReferenceNumber: number) {
  const isBranded = fund.MarivelSIP === 'Y';
  const { MarivelSIPTenure = '', SWPSchemecode = '', SWPAmount = '', SWPEndDate = '' } = fund;
  // What a stored line lacks goes back as null, through `asSent`.
  const nothing = fund.Mode === cartModes.add ? '' : undefined;
  return {
    ...asClient(),
    CartReferenceNumber,
    Mode: fund.Mode,
    ICDID: fund.ICDID,
    TransactionType: fund.TransactionType,
    AllorPartial: fund.AllorPartial ?? nothing,
    AmountOrUnit: fund.AmountOrUnit ?? nothing,
    CostofInvestment: fund.CostofInvestment ?? nothing,
    DividendOption: fund.DividendOption,
    FolioNo: fund.FolioNo,
    Frequency: fund.Frequency,
    FundCode: fund.FundCode,
    FundName: withoutApostrophe(fund.FundName),
    FundOption: fund.FundOption,
    IsDividend: fund.IsDividend,
    NoofMonth: fund.NoofMonth ?? nothing,
    Period: fund.Period ?? nothing,
    StartDate: fund.StartDate ?? nothing,
    TargetFundCode: fund.TargetFundCode ?? nothing,
    TargetFundName: fund.TargetFundName ?? nothing,
    TxnAmountUnit: fund.TxnAmountUnit ?? nothing,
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
  ask: () => listOrNone(fetchInvestmentCart),
  keep: lines => [
    setCartDetails(lines),
    copyToCart(lines.map(line => ({ ...line, schemeCode: line.FundCode }))),
  ],
  read: ({ cart }) => cart.cartItems,
});

/** For after an order: nothing is shown as waiting until the bank says that it is. */
export function reloadCart() {
  keepInStore(setCartDetails([]), copyToCart([]));
  investmentCart.changed();
}

const MAYBE_CHANGED =
  'We could not find out whether your cart has changed. Please look into it before you try again.';

/**
 * Adds a line to the server's cart, changes its start date or deletes it. When the answer was lost, what the cart shows is
 * done; else nobody knows.
 */
export async function saveInvestmentCart(change: FundData): Promise<Answer<LineId>> {
  const client = selectedClient();
  const reference = getRandomNumber(9);
  const body = requestOf(change, reference);
  const answer = await saveLine(body);
  if (answer.ended === 'done' && client === selectedClient()) {
    investmentCart.changed(() => keepInStore(...cartChanges(body, answer.result)));
  }
  if (answer.ended !== 'unknown') return answer;
  const cart = await investmentCart.changed();
  if (cart.ended !== 'done') return { ended: 'unknown', text: MAYBE_CHANGED };
  const result = changedLine(cart.result, change, reference);
  if (result !== undefined) return { ended: 'done', result };
  // The line may still come: a sale looks again, or it would sell the same units twice.
  if (change.Mode === cartModes.add) investmentCart.forget();
  return answer;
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
    body: body.Mode === cartModes.add ? body : asSent(body),
    read(reply) {
      const response = readResponse(reply, readSavedLine);
      if (isRefused(response)) return refused(response.ErrorDescription);
      const [line] = response.Data ?? [];
      if (line?.ICDID) return done(line.ICDID);
      if (line?.Description) return refused(line.Description);
      return { answer: { ended: 'unknown', text: technicalGlitch('(#023)') } };
    },
    lost: error =>
      (error instanceof ExchangeFailure && plainText(error.body)) ||
      (mayBeDone(error) ? MAYBE_CHANGED : 'Somthing went wrong'),
  });
}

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
function fetchInvestmentCart() {
  return callService({
    path: 'getInvestment',
    body: asClient(6),
    events: 'getInvestment',
    onlyReads: true,
    read(reply) {
      const response = readResponse(reply, readServerLine);
      if (isAccepted(response)) return done(response.Data);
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
