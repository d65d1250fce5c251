import { dayOf, formatDay } from '../../../src/common/kolkata';
import { shownDate } from '../../../src/funds/core/orderDays';
import { balanceOf } from './clients';
import { noClient, refusal, rows } from './gateway';
import {
  type ClientState,
  clientOf,
  type Fields,
  type FundsCall,
  nextId,
  type Order,
  schemeOf,
} from './state';

/** Adds a line to the cart (1), changes its start date (2) or deletes it (3). */
export function saveCartLine(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  const { Mode, ICDID, StartDate } = data;
  if (Mode === 1) {
    if (!schemeOf(call.state, data.FundCode)) return rows([{ Description: 'Unknown scheme' }]);
    const line = { ...data, ICDID: nextId(call.state) };
    client.cart.push(line);
    call.tell(`Added to the cart: ${data.FundName}`);
    return rows([{ ICDID: line.ICDID, Description: 'Success' }]);
  }
  const line = client.cart.find(one => String(one.ICDID) === String(ICDID));
  if (!line) return rows([{ Description: 'The line is no longer in the cart' }]);
  if (Mode === 2) {
    line.StartDate = StartDate;
    call.tell(`Start changed to ${StartDate}: ${line.FundName}`);
  } else {
    client.cart = client.cart.filter(one => one !== line);
    call.tell(`Removed from the cart: ${line.FundName}`);
  }
  return rows([{ ICDID, Description: 'Success' }]);
}

export function cart(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  return rows(client.cart.map(line => shownLine(call, line)));
}

/** The cart names some fields otherwise than the requests that fill it, and adds what it knows of the schemes. */
function shownLine({ state }: FundsCall, { CartReferenceNumber, ...line }: Fields) {
  const scheme = schemeOf(state, line.FundCode);
  const isBranded = line.MarivelSIP === 'Y';
  return {
    ...line,
    CartRerefenceNumber: CartReferenceNumber,
    FundCategory: scheme?.SchemeCategory,
    Amficode: scheme?.Amficode,
    TargetAmficode: schemeOf(state, line.TargetFundCode)?.Amficode ?? '',
    MarivelSIP: isBranded ? 'Yes' : 'No',
    ...(isBranded && {
      MarivelSWPSchemeCode: line.SWPSchemecode,
      MarivelSWPScheme: schemeOf(state, line.SWPSchemecode)?.SCM_SCHEME_NAME,
      MarivelSWPAmount: line.SWPAmount,
      MarivelSWPEndDate: line.SWPEndDate,
    }),
  };
}

const kinds = ['Lumpsum', 'SIP', 'STP', 'SWP', 'Sell', 'Switch', 'FIP'];
const plans = ['SIP', 'STP', 'SWP', 'FIP'];

export function placeOrder(call: FundsCall, data: Fields) {
  const { state, now, tell } = call;
  const client = clientOf(call, data);
  const lines = data.CartDetails as Fields[] | undefined;
  if (!client) return noClient;
  if (!lines?.length) return refusal('400', 'The order has no lines');
  const placed = lines.map(line => {
    const { CartReferenceNumber } = line;
    if (!pays(call, line)) {
      return { CartReferenceNumber, OrderNo: '', Description: 'Insufficient balance' };
    }
    const OrderNo = String(nextId(state));
    const kind = kinds[Number(line.TransactionType)] ?? 'Lumpsum';
    const scheme = schemeOf(state, line.FundCode);
    const order: Order = {
      ...line,
      OrderNo,
      kind,
      day: dayOf(now),
      status: 'IP',
    };
    state.unbooked.push({
      from: now.getTime() + state.bookingTime,
      book() {
        client.orders.push(order);
        setAside(client, line);
      },
    });
    if (scheme && plans.includes(kind)) {
      client.plans.push({
        RequestID: OrderNo,
        SIPType: kind,
        SIPStatus: 'Requested',
        scheme,
        Amount: Number(line.TxnAmountUnit),
        target: schemeOf(state, line.TargetFundCode),
        folio: String(line.FolioNo ?? ''),
        StartDate: shownDate(String(line.StartDate), 'DD-MM-YYYY'),
        instalments: Number(line.NoofMonth || line.Period) || 1,
        MarivelSIP: line.MarivelSIP === 'Y' ? 'Yes' : 'No',
      });
    }
    return {
      CartReferenceNumber,
      OrderNo,
      Description: 'Success',
      TransactionType: kind,
    };
  });
  const accepted = placed.filter(line => line.OrderNo);
  const references = accepted.map(line => String(line.CartReferenceNumber));
  const isPlaced = (line: Fields) => references.includes(String(line.CartReferenceNumber));
  client.cart = client.cart.filter(line => !isPlaced(line));
  tell(`${accepted.length} order lines placed`);
  for (const line of lines) {
    if (isPlaced(line)) tell(told(line));
  }
  return rows(placed);
}

/** An order line in words: kind, quantity, funds, folio, account, first day and instalments. */
function told(line: Fields): string {
  const quantity = `${line.AmountOrUnit === 'U' ? '' : '₹ '}${line.TxnAmountUnit}`;
  const funds = [line.FundName, line.TargetFundName].filter(Boolean).join(' to ');
  const times = line.NoofMonth || line.Period;
  const facts = [
    line.FolioNo,
    line.BankAccountNumber,
    line.StartDate,
    times && `${times} times`,
  ].filter(Boolean);
  return `${kinds[Number(line.TransactionType)]}: ${quantity} of ${funds} (${facts.join(', ')})`;
}

/** Takes the money of a purchase that is paid today. */
function pays({ state, now }: FundsCall, line: Fields): boolean {
  const kind = kinds[Number(line.TransactionType)];
  const today = formatDay(dayOf(now), 'YYYYMMDD');
  const isDue =
    kind === 'Lumpsum' || (['SIP', 'FIP'].includes(String(kind)) && line.StartDate === today);
  if (!isDue) return true;
  const account = String(line.BankAccountNumber);
  const amount = Number(line.TxnAmountUnit);
  if (amount > balanceOf(state, account)) return false;
  state.spent[account] = (state.spent[account] ?? 0) + amount;
  return true;
}

/** Sets the units of a sale or a switch aside, so that they aren't sold again. */
function setAside({ holdings }: ClientState, line: Fields): void {
  if (!['Sell', 'Switch'].includes(kinds[Number(line.TransactionType)] ?? '')) return;
  const holding = holdings.find(({ scheme }) => scheme.SchemeCode === line.FundCode);
  if (!holding) return;
  const quantity = Number(line.TxnAmountUnit);
  const units = line.AmountOrUnit === 'U' ? quantity : quantity / holding.scheme.LatestNAV;
  holding.folios = holding.folios.map(folio =>
    folio.number === line.FolioNo
      ? { ...folio, pending: Math.min(folio.units, (folio.pending ?? 0) + units) }
      : folio,
  );
}

/** The mobile numbers that fund houses have for folios. */
export function folioMobiles(call: FundsCall, data: Fields) {
  const own = call.state.host.MobileNumber;
  const known = clientOf(call, data)?.holdings.flatMap(holding => holding.folios) ?? [];
  const folios = String(data.Folionumber ?? '')
    .split(',')
    .filter(Boolean);
  return rows(
    folios.map(FolioNumber => ({
      FolioNumber,
      FolioMobileNo: known.find(folio => folio.number === FolioNumber)?.mobile ?? `+91${own}`,
      DelvoraMobileNo: own,
    })),
  );
}
