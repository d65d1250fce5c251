import { sumOfRupees } from '../../core/amounts';

/** What a budget gives to a category, in rupees. */
export interface Share {
  catName: string;
  budgetAmt: number;
  color?: string;
  iconUrl?: string;
}

/** The part of a budget by which shares change, and which each of them has at least. */
const stepShare = 0.05;

export const stepOf = (total: number) => sumOfRupees([total * stepShare]);

export const totalOf = (shares: readonly Share[]) =>
  sumOfRupees(shares.map(({ budgetAmt }) => budgetAmt));

export function withAmount(shares: readonly Share[], row: number, amount: number): Share[] {
  const budgetAmt = sumOfRupees([amount]);
  return shares.map((share, index) => (index === row ? { ...share, budgetAmt } : share));
}

/** Moves a unit of money from one share to another, less where the giver would fall below one itself. */
export function moved(shares: readonly Share[], from: number, to: number, unit: number): Share[] {
  const giver = shares[from]?.budgetAmt ?? 0;
  const taker = shares[to]?.budgetAmt ?? 0;
  const part = Math.max(0, Math.min(unit, giver - unit));
  return withAmount(withAmount(shares, from, giver - part), to, taker + part);
}

/** Whether a split by hand can stand: no share below the least one, and all within the income. */
export function isWithinLimits(shares: readonly Share[], least: number, income: number): boolean {
  const isEnough = ({ budgetAmt }: Share) => Math.floor(budgetAmt) >= Math.floor(least);
  return totalOf(shares) <= income && shares.every(isEnough);
}
