import { dayOf, formatDay, timeOf } from '../../../src/common/kolkata';
import { type Answer, file } from '../backEnd';
import { pdf } from '../pdf';
import { keyed, noClient, nothingFound, rows } from './gateway';
import { costOf } from './portfolio';
import { fundPrices } from './prices';
import { clientOf, type Fields, type FundsCall, nextId, type Order, schemeOf } from './state';
import { workbook } from './workbook';

/** How long a statement takes to be made. */
const MAKING = 60_000;

export function requestReport(call: FundsCall, data: Fields) {
  const client = clientOf(call, data);
  if (!client) return noClient;
  client.reports.push({
    FileReferenceNumber: `SR${80_500 + nextId(call.state)}`,
    ReportType: data.ReportType,
    requested: call.now,
  });
  return rows([{ Status: 'Success' }]);
}

export const requestedReports = (call: FundsCall, data: Fields) =>
  rows(
    (clientOf(call, data)?.reports ?? []).map(({ requested, failure, ...report }) => ({
      ...report,
      ReportRequestedDate: `${dayOf(requested)} ${timeOf(requested)}`,
      RequestGenerationStatus: failure ?? (isMade(requested, call.now) ? 1 : 3),
    })),
  );

const isMade = (requested: Date, now: Date) => now.getTime() - requested.getTime() >= MAKING;

export function finishedReport(call: FundsCall, data: Fields) {
  const reports = clientOf(call, data)?.reports;
  const report = reports?.find(one => one.FileReferenceNumber === data.FileID);
  if (!report) return { error: 'No such report' };
  const text = pdf(['Mutual fund statement', String(data.MWIClientCode)]);
  return rows([{ FileData: Buffer.from(text, 'latin1').toString('base64') }]);
}

/** The last five orders of a state, or all from a period; the newest come first. */
export function orderHistory(call: FundsCall, data: Fields) {
  const { OrderStatus, TimeRange, CustomFromDate = '', CustomToDate = '' } = data;
  const orders = (clientOf(call, data)?.orders ?? [])
    .filter(order => order.status === OrderStatus)
    .sort((one, other) => (one.day < other.day ? 1 : -1));
  const isInPeriod = ({ day }: Order) => {
    const date = formatDay(day, 'YYYYMMDD');
    return date >= String(CustomFromDate) && date <= String(CustomToDate);
  };
  const wanted = TimeRange === 'L5' ? orders.slice(0, 5) : orders.filter(isInPeriod);
  return wanted.length > 0 ? rows(wanted.map(order => shownOrder(call, order))) : nothingFound;
}

const states = { IP: 'In Process', P: 'Processed', F: 'Rejected by the fund house' };

function shownOrder({ state, now }: FundsCall, order: Order) {
  const scheme = order.status === 'P' && schemeOf(state, order.FundCode);
  const prices = scheme ? fundPrices(scheme, now) : [];
  const nav = prices.findLast(({ priceDate }) => priceDate <= order.day)?.price ?? 0;
  return {
    FundName: order.FundName,
    OrderStatus: states[order.status],
    OrderNo: order.OrderNo,
    InvestmentType: order.kind,
    InvestmentAmount: order.TxnAmountUnit,
    InvestmentDate: formatDay(order.day, 'DD-MM-YYYY'),
    NumberOfUnits: nav && Number(order.TxnAmountUnit) / nav,
    PurchaseNav: nav,
    FolioNo: order.FolioNo ?? '',
  };
}

/** The statements that come as files at once. */
export const exportOf = (title: string) =>
  keyed('kycGatewayKey', ({ state, now }): Answer => {
    const held = Object.values(state.byClient).flatMap(client => client.holdings);
    const lines = held.map(one => [one.scheme.SCM_SCHEME_NAME, String(costOf(one, now))]);
    if (title.endsWith('Summary')) {
      return file(pdf([title, '', ...lines.map(line => line.join('   '))]), 'application/pdf');
    }
    const type = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';
    return file(workbook([[title], ['Scheme', 'Amount'], ...lines]), type);
  });
