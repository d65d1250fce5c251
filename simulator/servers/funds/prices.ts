import { addDays, type Day, dayOf, weekdayOf } from '../../../src/common/kolkata';
import type { Scheme } from './schemes';

/** A fund or an index, with what it has brought each year over one, three and five years, in per cent. */
interface Traded {
  name: string;
  latest: number;
  returns: number[];
  /** How far the price of a day may lie from that of the next. */
  swing: number;
}

export interface Price {
  priceDate: Day;
  price: number;
  instrumentName: string;
}

const quiet = 0.0008;
const lively = 0.018;

export const isDebt = ({ SCM_TYPE_OF_FUND }: Scheme) => SCM_TYPE_OF_FUND === 'Debt';

const tradedFund = (scheme: Scheme): Traded => ({
  name: scheme.SCM_SCHEME_NAME,
  latest: scheme.LatestNAV,
  returns: ([1, 3, 5] as const).map(years => Number(scheme[`SCHEME_RETURNS_${years}_YEAR`] ?? 0)),
  swing: isDebt(scheme) ? quiet : lively,
});

/** What a fund is compared with. */
export const indexOf = (scheme: Scheme): Traded =>
  isDebt(scheme)
    ? { name: 'Composite Bond Index', latest: 4870, returns: [7.2, 5.8, 6.3], swing: quiet }
    : { name: 'Broad Market 100 TRI', latest: 21_480, returns: [10.2, 13.5, 12.3], swing: lively };

/** The same numbers for the same seed at every start. */
export function randomFrom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 48_271) % 2_147_483_647;
    return state / 2_147_483_647;
  };
}

const daysOfYear = 261;
/** Days on which there is a price. */
export const tradingDays = (months: number) => Math.round((months * daysOfYear) / 12);

/** The prices of five and a half years, oldest first. Over whole years they bring what the returns say. */
function prices({ name, latest, returns, swing }: Traded, now: Date): Price[] {
  const random = randomFrom(Math.round(100 * latest));
  const [one = 0, three = 0, five = 0] = returns.map(
    (percent, place) => (2 * place + 1) * Math.log(1 + percent / 100),
  );
  const yearly = [one, (three - one) / 2, (three - one) / 2];
  const rows: Price[] = [];
  let trend = 0;
  let chance = 0;
  for (let day = dayOf(now); rows.length <= tradingDays(66); day = addDays(day, -1)) {
    if (weekdayOf(day) % 6 === 0) continue;
    const years = rows.length / daysOfYear;
    const price = latest * Math.exp(chance * Math.sin(Math.PI * years) - trend);
    rows.push({ priceDate: day, price: Number(price.toFixed(4)), instrumentName: name });
    trend += (yearly[Math.floor(years)] ?? (five - three) / 2) / daysOfYear;
    chance += (random() - 0.5) * swing;
  }
  return rows.reverse();
}

export const fundPrices = (scheme: Scheme, now: Date) => prices(tradedFund(scheme), now);
export const indexPrices = (scheme: Scheme, now: Date) => prices(indexOf(scheme), now);

/** What the last so many trading days have brought, in per cent; from a year on, in each year. */
export function returnOver(rows: Price[], days: number): number {
  const [first, last] = [rows.at(-1 - days), rows.at(-1)];
  const growth = first && last ? last.price / first.price : 1;
  return Number((100 * (growth ** Math.min(1, daysOfYear / days) - 1)).toFixed(2));
}
