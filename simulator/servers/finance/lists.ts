/*
 * Turns ledger entries, bills and categories into the display-ready shapes that the program's
 * lists expect. Entries are sorted once, then divided by kind and month, and each is given its
 * texts and icon address. Nothing here changes the state; a saved budget only affects which
 * categories are marked as covered. The current time is passed in, so words such as "Today" follow
 * the simulated clock.
 */
import { addDays, dayOf, formatDay } from '../../../src/common/kolkata';
import type { TransactionKind } from '../../../src/finance/core/stores/AllTransactionList';
import { categories, type Entry, isIn, shownMonths, upcomingBills } from './ledger';
import type { Pictures } from './offers';
import { type FinanceState, sum, usualBudgetCategories } from './state';
import { accountNumbers, amountText } from './summaries';

type Order = (one: Entry, other: Entry) => number;

/**
 * The other entry comes first in the comparison, which turns the order round. Day and time are
 * joined, so the time decides between entries of one day.
 */
const newestFirst: Order = (one, other) =>
  `${other.day} ${other.time}`.localeCompare(`${one.day} ${one.time}`);

/** Transactions by kind and month, in the order that the request asks for. */
export function transactionLists(
  { ledger }: FinanceState,
  now: Date,
  pictures: Pictures,
  { sortBy, order }: { sortBy?: unknown; order?: unknown } = {},
) {
  // Anything but "asc" counts as descending, a missing order included.
  const direction = order === 'asc' ? 1 : -1;
  // Two payments to the same merchant compare as 0, and the newer one then comes first in either
  // direction.
  const byMerchant: Order = (one, other) =>
    direction * one.merchant.localeCompare(other.merchant) || newestFirst(one, other);
  // Sorts a copy, because sort works in place and upcomingBills needs the ledger with its newest
  // month first.
  const sorted = [...ledger].sort(sortBy === 'merchant' ? byMerchant : newestFirst);
  // A month without transactions stays in the list with empty txns, so an index means the same
  // month in all three kinds.
  const list = (kind: TransactionKind) =>
    shownMonths(now).map(month => ({
      ...month,
      txns: sorted
        .filter(entry => entry.kind === kind && isIn(entry, month))
        .map(entry => transaction(entry, now, pictures)),
    }));
  return { income: list('income'), investment: list('investment'), expense: list('expense') };
}

function transaction(entry: Entry, now: Date, pictures: Pictures) {
  return {
    accountNumber: entry.accountNumber,
    txnId: entry.id,
    merchantName: entry.merchant,
    merchantIconUrl: pictures.merchant(entry.merchant),
    timestamp: `${entry.day}T${entry.time}:00+05:30`,
    date: dateText(entry.day),
    day: dayName(entry.day, dayOf(now)),
    time: timeText(entry.time),
    amount: entry.amount,
    amountText: `₹${amountText(entry.amount)}`,
    categoryName: entry.category,
  };
}

/**
 * Expects both days as "2026-04-17" texts, so that equality is enough to recognise today and
 * yesterday.
 */
function dayName(day: string, today: string): string {
  if (day === today) return 'Today';
  return day === addDays(today, -1) ? 'Yesterday' : formatDay(day, 'dddd');
}

/** As in "30th April 2021". */
function dateText(day: string): string {
  const date = Number(formatDay(day, 'D'));
  // The last digit picks the ending, and the line below exempts 11 to 13: 21 gives "21st", but 12
  // gives "12th".
  const ending = { 1: 'st', 2: 'nd', 3: 'rd' }[date % 10];
  const ordinal = date > 10 && date < 14 ? 'th' : (ending ?? 'th');
  return `${date}${ordinal} ${formatDay(day, 'MMMM YYYY')}`;
}

/** As in "08:30PM". */
function timeText(time: string): string {
  const [hours = 0, minutes] = [Number(time.slice(0, 2)), time.slice(3)];
  // Hour 0 and hour 12 both leave 0, which is shown as 12: "00:05" becomes "12:05AM", and "20:45"
  // becomes "08:45PM".
  const shown = String(hours % 12 || 12).padStart(2, '0');
  return `${shown}:${minutes}${hours < 12 ? 'AM' : 'PM'}`;
}

export function upcoming({ ledger }: FinanceState, now: Date, pictures: Pictures) {
  // The count, the total and the rows come from this one list, so they agree.
  const bills = upcomingBills(ledger, now);
  return {
    summary: [
      { accountNumber: 'allAccounts', numOfUpcomingTxn: bills.length, totalAmount: sum(bills) },
    ],
    txnList: bills.map(bill => ({
      accountNumber: bill.accountNumber,
      billName: `${bill.category.toUpperCase()}: BILL PAY`,
      merchantName: bill.merchant,
      iconUrl: pictures.merchant(bill.merchant),
      dueDate: dateText(bill.day),
      aproxAmount: amountText(bill.amount),
      button: { text: bill.category === 'Utilities' ? 'PAY NOW' : '', url: '#BillPaySection' },
    })),
  };
}

const groupTexts: Record<TransactionKind, [title: string, intro: string]> = {
  income: ['Your income categories', 'Where your money comes from'],
  investment: ['Your investment categories', 'Where your money grows'],
  expense: ['Your expense categories', 'Choose the categories that your budget covers'],
};

/** The category catalogue; a budget marks the categories that it covers. */
export function categoryCatalogue(state: FinanceState, pictures: Pictures) {
  // Without a budget the usual categories are marked as a suggestion, while budgetExist tells the
  // program that none is saved.
  const covered = state.budget ? Object.keys(state.budget.split) : usualBudgetCategories;
  const group = (kind: TransactionKind) => {
    const [title, intro] = groupTexts[kind];
    return {
      title,
      intro,
      description: 'Five categories or more make a good budget',
      budgetExist: state.budget !== undefined,
      categories: categories
        .filter(category => category.kind === kind)
        .map(({ name, color, drawing }) => ({
          catName: name,
          iconUrl: pictures.drawing(drawing, '#ffffff'),
          color,
          budgetIconUrl: pictures.drawing(drawing, '#8e97a0'),
          budgetSelected: kind === 'expense' && covered.includes(name),
          budgetSelectedIconUrl: pictures.drawing(drawing, '#fe773a'),
        })),
    };
  };
  // Each account number gets the same three groups; the catalogue doesn't depend on what an
  // account was used for.
  return accountNumbers(state).map(accountNumber => ({
    accountNumber,
    income: group('income'),
    investment: group('investment'),
    expense: group('expense'),
  }));
}
