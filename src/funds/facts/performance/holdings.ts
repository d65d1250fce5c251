import { numberOf } from '../../../common/reading';
import type { Instrument } from '../../core/fundCard';
import type { ChartSeries } from '../charts/message';

const PAGE_SIZE = 10;
/** So many page numbers show at a time. */
const SHOWN_PAGES = 3;

const weightOf = ({ weight }: Instrument) => numberOf(weight) ?? 0;

/** How the fund is spread over asset classes, in the order in which they first occur. */
export function assetClasses(instruments: Instrument[]): ChartSeries[] {
  const weights = new Map<string, number>();
  for (const instrument of instruments) {
    weights.set(instrument.asset, (weights.get(instrument.asset) ?? 0) + weightOf(instrument));
  }
  return [...weights].map(([name, weight]) => ({ name, data: [weight] }));
}

export type WeightOrder = 'desc' | 'asc';

/** The instruments by weight, cut into pages. */
export function holdingPages(instruments: Instrument[], order: WeightOrder): Instrument[][] {
  const sign = order === 'asc' ? 1 : -1;
  const sorted = [...instruments].sort((one, other) => sign * (weightOf(one) - weightOf(other)));
  return Array.from({ length: Math.ceil(sorted.length / PAGE_SIZE) }, (_, page) =>
    sorted.slice(page * PAGE_SIZE, (page + 1) * PAGE_SIZE),
  );
}

/** The page numbers to choose from. They stay until the customer leaves them. */
export function shownPages(shown: number[], page: number, count: number): number[] {
  if (shown.includes(page)) return shown;
  return Array.from({ length: SHOWN_PAGES }, (_, next) => page + next).filter(one => one <= count);
}
