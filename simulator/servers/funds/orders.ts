import { noClient, refusal, rows } from './gateway';
import {
  clientOf,
  dayText,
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
    return rows([{ ICDID: line.ICDID, Description: 'Success' }]);
  }
  const line = client.cart.find(one => one.ICDID === ICDID);
  if (!line) return rows([{ Description: 'The line is no longer in the cart' }]);
  if (Mode === 2) line.StartDate = StartDate;
  else client.cart = client.cart.filter(one => one !== line);
  return rows([{ ICDID, Description: 'Success' }]);
}

export function cart(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  return rows(
    client.cart.map(({ CartReferenceNumber, ...line }) => ({
      ...line,
      CartRerefenceNumber: CartReferenceNumber,
    })),
  );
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
    const OrderNo = String(nextId(state));
    const kind = kinds[Number(line.TransactionType)] ?? 'Lumpsum';
    const scheme = schemeOf(state, line.FundCode);
    const order: Order = {
      ...line,
      OrderNo,
      kind,
      date: dayText(now),
      status: 'inProcess',
    };
    client.orders.push(order);
    if (scheme && plans.includes(kind)) {
      client.plans.push({
        RequestID: OrderNo,
        SIPType: kind,
        SIPStatus: 'Requested',
        scheme,
        Amount: Number(line.TxnAmountUnit),
        StartDate: String(line.StartDate ?? ''),
        MarivelSIP: line.MarivelSIP === 'Y' ? 'Yes' : 'No',
      });
    }
    return {
      CartReferenceNumber: line.CartReferenceNumber,
      OrderNo,
      Description: 'Success',
      TransactionType: kind,
    };
  });
  const references = lines.map(line => line.CartReferenceNumber);
  client.cart = client.cart.filter(line => !references.includes(line.CartReferenceNumber));
  tell(`${placed.length} order lines placed`);
  return rows(placed);
}

export function orderHistory(call: FundsCall, data: Fields) {
  const orders = clientOf(call, data)?.orders ?? [];
  const wanted = String(data.OrderStatus ?? '')
    .toLowerCase()
    .replace(/\W/g, '');
  return rows(
    orders
      .filter(order => !wanted || order.status.toLowerCase() === wanted)
      .map(order => ({
        OrderNo: order.OrderNo,
        SchemeName: order.FundName,
        TransactionType: order.kind,
        Amount: order.TxnAmountUnit,
        OrderDate: order.date,
        OrderStatus: order.status,
      })),
  );
}

export function runningPlans(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  return rows(
    client.plans
      .filter(({ scheme }) => !data.SchemeCode || scheme.SchemeCode === data.SchemeCode)
      .map(({ scheme, ...plan }) => ({
        ...plan,
        SchemeCode: scheme.SchemeCode,
        FromSchemeName: scheme.SCM_SCHEME_NAME,
        ToSchemeName: '',
        EndDate: '05-04-2034',
        Frequency: 'Monthly',
        NoOfInstallmentPaid: 12,
        NoOfInstallmentPending: 108,
      })),
  );
}

export function stopPlans(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  const ids = String(data.RequestID).split(',');
  for (const plan of client.plans) if (ids.includes(plan.RequestID)) plan.SIPStatus = 'Stopped';
  return rows(ids.map(RequestID => ({ RequestID, Description: 'Success' })));
}

/** The mobile numbers that fund houses have for folios. */
export function folioMobiles({ state }: FundsCall, data: Fields) {
  const folios = String(data.Folionumber ?? '')
    .split(',')
    .filter(Boolean);
  return rows(
    folios.map(FolioNumber => ({
      FolioNumber,
      FolioMobileNo: `+91${state.host.MobileNumber}`,
      DelvoraMobileNo: state.host.MobileNumber,
    })),
  );
}
