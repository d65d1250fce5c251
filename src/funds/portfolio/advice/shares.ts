import { orderTypeOf } from '../../core/adviceLines';
import type { Portfolio, RebalancingLine } from '../../core/records';

/** How money is spread: each a part of 1. */
export interface Shares {
  equityPercent: number;
  debtPercent: number;
}

const sumOf = (values: unknown[]) =>
  values.reduce<number>((sum, value) => sum + (Number(value) || 0), 0);

export const suggestedTotal = (lines: RebalancingLine[]): number =>
  Math.round(sumOf(lines.map(line => line.txnamount)) * 100) / 100;

/** How the suggested amounts are spread. Of nothing, both parts are 0. */
export function suggestedShares(lines: RebalancingLine[]): Shares {
  const total = suggestedTotal(lines);
  const share = (type: string) =>
    total > 0
      ? Number((suggestedTotal(lines.filter(line => line.asset_type === type)) / total).toFixed(2))
      : 0;
  return { equityPercent: share('Equity'), debtPercent: share('Debt') };
}

/** What a plan brings into the holdings, less what it takes out. A SIP that starts or stops does neither at once. */
const gainOf = (plan: RebalancingLine[]) =>
  suggestedTotal(plan.filter(line => orderTypeOf(line) === 0)) -
  suggestedTotal(plan.filter(line => orderTypeOf(line) === 4));

/** How the holdings are spread: now, or once a plan is carried out. A fund of both kinds counts as debt. */
export function currentShares(
  portfolio: Portfolio | null | undefined,
  plan: RebalancingLine[] = [],
): Shares {
  const total = Number(portfolio?.PortfolioSummary[0]?.GrandTotal) + gainOf(plan);
  const share = (...names: string[]) => {
    const classes = names.map(name =>
      portfolio?.AssetWiseSummary.find(({ AssetClassName }) => AssetClassName === name),
    );
    const gain = gainOf(plan.filter(({ asset_type: type = '' }) => names.includes(type)));
    const worth = sumOf(classes.map(one => one?.CurrentFundValueTotal)) + gain;
    return total > 0 ? Math.max(worth, 0) / total : 0;
  };
  return { equityPercent: share('Equity'), debtPercent: share('Debt', 'Hybrid') };
}
