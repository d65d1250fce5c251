import type { SnapshotOut } from 'mobx-state-tree';
import { type ChartUnit, chartAmountUnit } from '../../core/amounts';
import { type Month, monthName, placeOfMonth } from '../../core/months';
import type { BalanceMonthModel, BudgetMonthModel } from '../../core/stores/accountSummary';

export type BalanceMonth = SnapshotOut<typeof BalanceMonthModel>;
export type BudgetMonth = Omit<SnapshotOut<typeof BudgetMonthModel>, 'categories'>;

/** Lines over the seven months that end with the chosen one, in units of the axis. */
export interface MonthLines {
  labels: string[];
  lines: number[][];
  unit: ChartUnit;
  range: [floor: number, top: number];
}

/** The customer's cash flow, and that of people like them. */
export function balanceLines(series: readonly BalanceMonth[], chosen: BalanceMonth): MonthLines {
  const months = sevenMonths(chosen);
  const own = amountsIn(months, series, one => one.accountHolderBalance);
  const others = amountsIn(months, series, one => one.peopleLikeYouBalance);
  const unit = chartAmountUnit(Math.max(...own, ...others));
  const size = Math.round(Math.max(...[...own, ...others].map(Math.abs))) / unit.divisor;
  const hasDebt = own.some(amount => amount < 0);
  const top = size * (hasDebt ? 1.5 : 1.1) + (unit.name === 'K' ? 1 : 0.4);
  return scaled(months, [own, others], unit, [hasDebt ? -top : 0, top]);
}

/** Outflows, inflows and the budget. */
export function budgetLines(series: readonly BudgetMonth[], chosen: BudgetMonth): MonthLines {
  const months = sevenMonths(chosen);
  const outflows = amountsIn(months, series, one => one.expenseAmount);
  const lines = [
    outflows,
    amountsIn(months, series, one => one.incomeAmount),
    amountsIn(months, series, one => one.budgetAmount),
  ];
  const unit = chartAmountUnit(Math.max(...lines.flat()));
  const size = Math.abs(Math.round(Math.max(...outflows))) / unit.divisor;
  const floor = outflows.some(amount => amount < 0) ? -(size + 1) : 0;
  return scaled(months, lines, unit, [floor, size + (unit.name === 'K' ? 1 : 0.2)]);
}

function sevenMonths({ month = 1, year = 0 }: Partial<Month>): Month[] {
  const last = year * 12 + month - 1;
  return [6, 5, 4, 3, 2, 1, 0].map(ago => ({
    month: ((last - ago) % 12) + 1,
    year: Math.floor((last - ago) / 12),
  }));
}

/** Nothing is known of a month that the bank leaves out, and its amount is 0. */
function amountsIn<Entry extends Partial<Month>>(
  months: Month[],
  series: readonly Entry[],
  amountOf: (entry: Entry) => number | undefined,
): number[] {
  return months.map(month => {
    const entry = series[placeOfMonth(series, month)];
    return (entry && amountOf(entry)) ?? 0;
  });
}

function scaled(months: Month[], amounts: number[][], unit: ChartUnit, range: [number, number]) {
  const lines = amounts.map(line => line.map(amount => amount / unit.divisor));
  const [floor, top] = range;
  return {
    labels: months.map(({ month }) => monthName(month, 'short')),
    lines,
    unit,
    range: [Math.min(floor, ...lines.flat()), Math.max(top, ...lines.flat())] as [number, number],
  };
}

type Side = 'above' | 'below';

/** Where the callouts of both cash flows stand: away from each other, but not on the floor. */
export function balanceSides({
  lines,
  range: [floor, top],
}: MonthLines): [own: Side, others: Side] {
  const [own = 0, others = 0] = lines.map(line => line.at(-1) ?? 0);
  const isLow = (value: number) => ((value - floor) / top) ** 2 <= 0.025;
  return [
    isLow(own) || others < own ? 'above' : 'below',
    isLow(others) || others >= own ? 'above' : 'below',
  ];
}

export function isOverspent({ expenseAmount = 0, budgetAmount = 0 }: BudgetMonth): boolean {
  return expenseAmount > budgetAmount;
}

/** The callout of outflows within the budget stands below its dot, where it has room. */
export function outflowSide({ lines, range: [floor, top] }: MonthLines): Side {
  const height = (lines[0]?.at(-1) ?? 0) - floor;
  return height < 2 || height < 0.25 * (top - floor) ? 'above' : 'below';
}

interface Span {
  top: number;
  bottom: number;
}

/** The middles of tags beside dots, as near to these as may be without one tag covering anything else. */
export function freePlaces(
  dots: readonly number[],
  { height, taken }: { height: number; taken: readonly Span[] },
): number[] {
  const half = height / 2;
  const spans = [...taken];
  const isFree = (place: number) =>
    spans.every(({ top, bottom }) => place + half <= top || place - half >= bottom);
  return dots.map(dot => {
    const beside = spans.flatMap(({ top, bottom }) => [top - half, bottom + half]);
    const [place = dot] = [dot, ...beside]
      .filter(isFree)
      .sort((one, other) => Math.abs(one - dot) - Math.abs(other - dot));
    spans.push({ top: place - half, bottom: place + half });
    return place;
  });
}
