import { type JsonRecord, recordsOf, textOf } from '../../../common/reading';
import { adviceKey, isStopSip, orderTypeOf } from '../adviceLines';
import { adviceRequest } from '../adviser';
import { notLoaded, technicalGlitch } from '../failureTexts';
import { quantitiesOf } from '../folioQuantities';
import type { SaveOrderItem } from '../orderLines';
import { type OrderValidationRecord, type RebalancingLine, readRebalancingLine } from '../records';
import { Globals } from '../session';
import { setRebalancedPortfolio } from '../store/actions';
import { clientAdvice, clientPortfolio } from '../store/reducers';
import { store } from '../store/store';
import { isBuy, isSale } from '../transactionTypes';
import { fetchBuyOrderValidations } from './schemes';
import {
  type Answer,
  callService,
  clientCode,
  clientCopy,
  done,
  keepInStore,
  readAdviserReply,
  refused,
} from './service';

/** Asks for the funds of a model portfolio, for a client without any. */
export const fetchModelPortfolio = (data: object) =>
  askAdviser({ path: 'modelportfolio', data, failure: technicalGlitch('(#002)') });

/** Asks what a client who has funds should add to them. */
export const fetchAdvisoryPortfolio = (data: object) =>
  askAdviser({ path: 'rebalancingdetails', data });

/** What the adviser suggests to change in the client's portfolio, null after a failure. */
export const rebalancingPlan = clientCopy({
  ask: fetchRebalancedPortfolio,
  keep(plan) {
    const keys = followedKeys();
    const isUnnoted = (line: RebalancingLine) =>
      isBought(line, keys) && !keys.includes(adviceKey(line));
    // Bought before the plan was here.
    if (plan.some(isUnnoted)) noteAdvice([], plan);
    return [marked(plan)];
  },
  lack: () => [setRebalancedPortfolio({ [clientCode()]: null })],
  read: clientAdvice,
});

/** The adviser may not know yet what was just ordered. It isn't offered again, and stays a part of what he aims at. */
function marked(plan: RebalancingLine[]) {
  const keys = followedKeys();
  const lines = plan.map(line => ({
    ...line,
    isFollowed: keys.includes(adviceKey(line)) || isBeingSold(line),
  }));
  return setRebalancedPortfolio({ [clientCode()]: lines });
}

function followedKeys(): string[] {
  const followed = Globals.followedAdvice.all().filter(one => one.clientCode === clientCode());
  return followed.flatMap(one => one.keys);
}

/** Earlier orders, wherever the customer made them, sell as much of the folio as the line, or leave too little for it. */
function isBeingSold(line: RebalancingLine): boolean {
  if (!isSale({ TransactionType: orderTypeOf(line) })) return false;
  const folios = clientPortfolio(store.getState())?.Portfoliodetails.flatMap(one => one.FolioData);
  const folio = folios?.find(
    one => one.SchemeCode === line.schemeid && one.FolioNo?.trim() === line.folioid?.trim(),
  );
  if (!folio) return false;
  const { pending, available } = quantitiesOf(folio, 'Amount');
  const wanted = Number(line.txnamount);
  return pending > 0 && (pending >= wanted || wanted > available);
}

interface Ordered extends Pick<SaveOrderItem, 'advice' | 'FundCode' | 'TxnAmountUnit'> {
  TransactionType?: unknown;
}

/** What an order carries out of the adviser's plans: a line of one, or what is bought by hand. The folios tell of sales. */
export function adviceIn({ advice, ...order }: Ordered): string[] {
  if (advice) return [advice];
  return isBuy(order)
    ? [`${byHand(order.TransactionType, order.FundCode)}${order.TxnAmountUnit}`]
    : [];
}

const byHand = (type: unknown, fund?: string) => `by hand|${type}|${fund}|`;

/** Whether the customer has bought by hand, in the same way, at least as much of the same fund, be it in several orders. */
function isBought(line: RebalancingLine, keys: string[]): boolean {
  const manner = byHand(orderTypeOf(line), line.schemeid);
  const purchases = keys.filter(key => key.startsWith(manner));
  const total = purchases.reduce((sum, key) => sum + Number(key.slice(manner.length)), 0);
  return purchases.length > 0 && total >= Number(line.txnamount);
}

/**
 * What goes out isn't offered by a new start of the app, unless what comes back does again. Nor are lines of which enough is
 * bought by hand then: the amounts follow the market, and nobody is to buy all of it again for a little more.
 */
export function noteAdvice(keys: string[], plan = clientAdvice(store.getState()) ?? []) {
  const bought = plan.filter(line => isBought(line, [...followedKeys(), ...keys]));
  const all = [...keys, ...bought.map(adviceKey)];
  return Globals.followedAdvice.note({ clientCode: clientCode(), keys: all });
}

/** Marks lines of the plan that were carried out, or may have been: nothing of it is done twice. */
export function followAdvice(keys: string[]) {
  if (keys.length === 0) return;
  noteAdvice(keys);
  const plan = clientAdvice(store.getState());
  if (plan) keepInStore(marked(plan));
}

async function fetchRebalancedPortfolio(): Promise<Answer<RebalancingLine[]>> {
  const request = await adviceRequest();
  if (!request) return { ended: 'refused', text: notLoaded('risk profile') };
  const data = { ...request, Type: '1', Bal_Flag: '0', CallType: '1', SubType: '0' };
  const answer = await fetchAdvisoryPortfolio(data);
  return answer.ended === 'done' ? planOf(answer.result) : answer;
}

function askAdviser({
  path,
  data,
  failure = 'Some unexpected error occured',
}: {
  path: string;
  data: object;
  failure?: string;
}) {
  return callService<RebalancingLine[]>({
    path,
    body: data,
    read(reply) {
      const { err_desc, ErrorDescription, RBDetails } = readAdviserReply(reply);
      if (wordOf(err_desc) !== 'success') return refused(textOf(ErrorDescription) || failure);
      const rows = recordsOf(RBDetails, readLine);
      if (!rows) throw new Error('The reply has no list');
      return done(rows);
    },
    lost: failure,
  });
}

const readLine = (row: unknown): RebalancingLine => readRebalancingLine(row);
const wordOf = (value: unknown) => textOf(value).trim().toLowerCase();

/** The purchases, sales and switches first, then a line for each SIP to stop. */
async function planOf(rows: RebalancingLine[]): Promise<Answer<RebalancingLine[]>> {
  const stopped = rows.filter(isStopSip).flatMap(({ SIPDetails, ...row }) => {
    const sips = recordsOf(SIPDetails, readRebalancingLine) ?? [];
    return sips.map((sip): JsonRecord => ({ ...row, ...sip }));
  });
  const others = await withDividends(rows.filter(row => !isStopSip(row)));
  return others.ended === 'done'
    ? { ended: 'done', result: [...others.result, ...stopped] }
    : others;
}

/** Adds what the schemes do with their dividends; all of them are asked for at once. */
export async function withDividends(lines: RebalancingLine[]): Promise<Answer<RebalancingLine[]>> {
  if (lines.length === 0) return { ended: 'done', result: [] };
  const rules = await fetchBuyOrderValidations(lines.map(line => line.schemeid ?? ''));
  return rules.ended === 'done'
    ? { ended: 'done', result: lines.map(withDividend(rules.result)) }
    : rules;
}

const withDividend = (rules: OrderValidationRecord[]) => (line: RebalancingLine) => {
  const rule = rules.find(one => one.SchemeCode === line.schemeid);
  return {
    ...line,
    IsDividend: rule?.IsDividend || 0,
    DividendOption: rule?.DividendOption ?? 'P',
  };
};
