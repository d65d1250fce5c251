/*
 * Makes up a year of bank transactions from a fixed table of monthly habits. For each of the
 * twelve shown months the ledger takes every habit, scales its amount for the customer, picks an
 * account and drops what lies after today. No random source is used, so the same customer and day
 * give the same ledger. Days are texts such as "2026-04-17", and comparing or sorting them as text
 * relies on the padded zeros. The upcoming bills are derived from the newest payments in that
 * ledger.
 */
import { addMonths, type Day, dayOf } from '../../../src/common/kolkata';
import type { TransactionKind } from '../../../src/finance/core/stores/AllTransactionList';
import type { DrawingName } from '../../../src/finance/kit/drawings';
import type { Customer } from './customers';

export interface Entry {
  id: string;
  accountNumber: string;
  kind: TransactionKind;
  merchant: string;
  /**
   * The name of a category, not a reference to it. It may change after creation, when the customer
   * moves the transaction.
   */
  category: string;
  amount: number;
  day: Day;
  /** As in "08:30". */
  time: string;
}

export interface Month {
  /**
   * From 1 to 12, not from 0 as in Date.
   */
  month: number;
  year: number;
}

export interface Category {
  name: string;
  kind: TransactionKind;
  color: string;
  drawing: DrawingName;
}

const category = (
  kind: TransactionKind,
  name: string,
  color: string,
  drawing: DrawingName,
): Category => ({ kind, name, color, drawing });

/**
 * Names serve as keys here: habits and budgets refer to a category by its name, so names must be
 * unique and match exactly. The order is the one in which the catalogue shows them.
 */
export const categories: Category[] = [
  category('income', 'Salary', '#fe8716', 'briefcase'),
  category('income', 'Interest', '#f2b705', 'bank'),
  category('income', 'Refunds', '#199d6d', 'repeat'),
  category('expense', 'Food & Drinks', '#ee7b4d', 'cutlery'),
  category('expense', 'Shopping', '#e0598b', 'bag'),
  category('expense', 'Utilities', '#f2a33a', 'bulb'),
  category('expense', 'Commuting', '#4a90c2', 'car'),
  category('expense', 'Entertainment', '#c0567b', 'film'),
  category('expense', 'Medical', '#3fb8af', 'medicalCross'),
  category('expense', 'Subscriptions', '#5b7fde', 'play'),
  category('expense', 'Insurance', '#6b8e5a', 'umbrella'),
  category('expense', 'Cash', '#6aa84f', 'notes'),
  category('expense', 'Miscellaneous', '#8e7cc3', 'grid'),
  category('investment', 'Mutual Funds', '#199d6d', 'growth'),
  category('investment', 'Recurring Deposit', '#2f8f9d', 'pot'),
  category('investment', 'Fixed Deposit', '#3958c5', 'bank'),
];

/** What happens every month: on which day, from which account (0 is the first one), how much. */
const habits: [number, string, string, string, number, number][] = [
  [1, '00:05', 'Harbour Software Pvt Ltd', 'Salary', 0, 92000],
  [1, '07:40', 'Metro Card', 'Commuting', 2, 500],
  [1, '08:15', 'Corner Bakery', 'Food & Drinks', 2, 245],
  [1, '09:30', 'Fresh Basket', 'Food & Drinks', 1, 3260],
  [1, '10:00', 'Index Growth Fund', 'Mutual Funds', 0, 8000],
  [1, '11:20', 'Lakeview Society', 'Utilities', 0, 4200],
  [1, '13:05', 'Noon Thali House', 'Food & Drinks', 1, 690],
  [1, '18:45', 'City Lights Cinema', 'Entertainment', 1, 980],
  [3, '12:00', 'Cloth & Thread', 'Shopping', 1, 4350],
  [4, '20:10', 'Night Rider Cabs', 'Commuting', 2, 430],
  [5, '00:10', 'Savings interest', 'Interest', 0, 640],
  [6, '09:00', 'Bright Power Co', 'Utilities', 0, 2380],
  [7, '19:30', 'Spice Route', 'Food & Drinks', 1, 1840],
  [8, '06:00', 'Stream Box', 'Subscriptions', 1, 499],
  [9, '16:20', 'Care Pharmacy', 'Medical', 0, 1120],
  [10, '00:15', 'Recurring deposit', 'Recurring Deposit', 0, 5000],
  [11, '18:00', 'ATM withdrawal', 'Cash', 0, 4000],
  [12, '21:15', 'Corner Bakery', 'Food & Drinks', 2, 320],
  [13, '11:45', 'Home & Hearth', 'Shopping', 1, 5200],
  [15, '08:00', 'Fast Fibre', 'Utilities', 0, 1179],
  [16, '10:30', 'Safe Life Insurance', 'Insurance', 0, 3500],
  [17, '07:50', 'Fuel Point', 'Commuting', 1, 2600],
  [18, '20:45', 'Spice Route', 'Food & Drinks', 1, 2150],
  [19, '15:00', 'Cloth & Thread', 'Refunds', 1, 1450],
  [20, '06:00', 'Daily Reader', 'Subscriptions', 1, 299],
  [21, '17:30', 'Fresh Basket', 'Food & Drinks', 1, 2890],
  [23, '14:10', 'Gift Corner', 'Miscellaneous', 2, 1250],
  [24, '10:15', 'City Clinic', 'Medical', 0, 900],
  [26, '19:00', 'Book Nook', 'Shopping', 1, 1390],
  [27, '09:40', 'Metro Card', 'Commuting', 2, 500],
];

/** The newest month first: this one and the eleven before it. */
export function shownMonths(now: Date): Month[] {
  // On 17 April 2026 this runs from April 2026 back to May 2025.
  return Array.from({ length: 12 }, (_, ago) => monthOf(addMonths(dayOf(now), -ago)));
}

export function monthOf(day: Day): Month {
  // "2026-04-17" gives month 4 and year 2026; the day of the month is ignored.
  const [year = 0, month = 0] = day.split('-').map(Number);
  return { month, year };
}

export function isIn({ day }: Entry, { month, year }: Month): boolean {
  // The padding matters: without it, month 4 would never match "2026-04", and month 1 would match
  // October to December.
  return day.startsWith(`${year}-${String(month).padStart(2, '0')}`);
}

/** All that the customer's accounts did in the shown months, up to today. */
export function createLedger({ accounts, share = {} }: Customer, now: Date): Entry[] {
  // Months come newest first, but within a month the entries follow the habits, from the 1st
  // onwards. upcomingBills depends on the months' order.
  const today = dayOf(now);
  return shownMonths(now).flatMap(({ month, year }) =>
    habits.flatMap(([date, time, merchant, categoryName, account, usual], index) => {
      const day = `${year}-${twoDigits(month)}-${twoDigits(date)}`;
      const kind = categories.find(({ name }) => name === categoryName)?.kind ?? 'expense';
      // Only expenses vary; salary, interest and deposits stay the same from month to month. Year
      // and month are joined into one running number, so April differs from one year to the next.
      const common = kind === 'expense' ? varied(usual, year * 12 + month, index) : usual;
      const amount = Math.round(common * (share[kind] ?? 1));
      // Today's entries are in, whatever the hour. A share of 0 makes the amount 0, and the entry
      // is left out instead of showing ₹0.
      if (day > today || amount === 0) return [];
      // A customer with fewer accounts pays from the first one: with two accounts, the habits of
      // account 2 land on account 0.
      const { accountNumber } = accounts[account] ?? accounts[0] ?? { accountNumber: '' };
      // Built from month and habit, so it is unique and the same at every start: the first habit
      // in April 2026 is T20260400.
      const id = `T${year}${twoDigits(month)}${twoDigits(index)}`;
      return [{ id, accountNumber, kind, merchant, category: categoryName, amount, day, time }];
    }),
  );
}

/** The bills that come back each month, with the day on which each is next due. */
export function upcomingBills(ledger: Entry[], now: Date): Entry[] {
  const bills = [
    'Bright Power Co',
    'Fast Fibre',
    'Safe Life Insurance',
    'Stream Box',
    'Lakeview Society',
  ];
  const today = dayOf(now);
  // The first match is the latest payment, as the newest month comes first. A bill that was never
  // paid is dropped. The copy keeps the new day out of the ledger, and the amount is that of the
  // last payment.
  return bills
    .flatMap(bill => ledger.find(({ merchant }) => merchant === bill) ?? [])
    .map(last => ({ ...last, day: nextTime(last.day, today) }))
    .sort((one, other) => one.day.localeCompare(other.day));
}

function nextTime(day: Day, today: Day): Day {
  // A bill that falls on today moves on as well. On 17 April, the one paid on 15 April is next due
  // on 15 May.
  return day > today ? day : nextTime(addMonths(day, 1), today);
}

/** Other months cost other amounts, but the same ones at every start. */
function varied(usual: number, month: number, index: number): number {
  // The fraction of a large sine value scatters the amounts without any stored state. It is at
  // least 0 and below 1, so the factor runs from 0.75 to just under 1.35: a usual 500 becomes 375
  // to 675.
  const wave = Math.sin(month * 12.9898 + index * 78.233) * 43758.5453;
  return Math.round(usual * (0.75 + (wave - Math.floor(wave)) * 0.6));
}

function twoDigits(count: number): string {
  return String(count).padStart(2, '0');
}
