import { addMonths, dayOf } from '../../../src/common/kolkata';
import { placeOfMonth } from '../../../src/finance/core/months';
import type { StartChoice } from '../../host/choice';
import { type Customer, customerNamed } from './customers';
import { categories, createLedger, type Entry, type Month, monthOf, shownMonths } from './ledger';

export interface Budget {
  total: number;
  /** Rupees by category. */
  split: Record<string, number>;
  /** The first month that it covers. */
  since: Month;
}

export interface FinanceState {
  customer: Customer;
  ledger: Entry[];
  budget?: Budget;
  accessToken?: string;
  /** When the token ends, in milliseconds. */
  tokenEnd?: number;
}

export function createState(start: StartChoice, now: Date): FinanceState {
  const customer = customerNamed(start.customer);
  const ledger = createLedger(customer, now);
  if (!customer.budget) return { customer, ledger };
  const { total, monthsAgo } = customer.budget;
  const since = monthOf(addMonths(dayOf(now), -monthsAgo));
  return { customer, ledger, budget: { total, split: proposeSplit(ledger, total), since } };
}

/** The months that the budget covers, newest first: also those that have begun since the start. */
export function budgetMonths({ budget }: FinanceState, now: Date): Month[] {
  const months = shownMonths(now);
  if (!budget) return [];
  const first = placeOfMonth(months, budget.since);
  // An older budget covers them all.
  return first < 0 ? months : months.slice(0, first + 1);
}

/** What a budget covers when the customer chooses nothing. */
export const usualBudgetCategories = [
  'Food & Drinks',
  'Shopping',
  'Utilities',
  'Commuting',
  'Entertainment',
  'Medical',
];

/** Splits a total over categories by what they cost so far, each at least a twentieth; the parts add up to it. */
export function proposeSplit(
  ledger: Entry[],
  total: number,
  names: string[] = usualBudgetCategories,
): Record<string, number> {
  const spent = names.map(name => sum(ledger.filter(entry => entry.category === name)) || 1);
  const all = spent.reduce((one, other) => one + other, 0);
  const least = total / 20;
  const free = Math.max(total - least * names.length, 0);
  const parts = spent.map(amount => Math.floor(least + (free * amount) / all));
  const rest = total - parts.reduce((one, other) => one + other, 0);
  return Object.fromEntries(
    names.map((name, index) => [name, (parts[index] ?? 0) + (index === 0 ? rest : 0)]),
  );
}

export function sum(entries: Entry[]): number {
  return entries.reduce((total, { amount }) => total + amount, 0);
}

export function categoryNamed(name: string) {
  return categories.find(category => category.name === name);
}
