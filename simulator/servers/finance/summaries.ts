import { groupIndian } from '../../../src/common/amounts';
import type { TransactionKind } from '../../../src/finance/core/stores/AllTransactionList';
import { categories, type Entry, type Month, monthOf, shownMonths, upcomingBills } from './ledger';
import { type Pictures, savingsOffer } from './offers';
import { budgetMonths, categoryNamed, type FinanceState, sum } from './state';

/** Amounts as the bank writes them: grouped, with two decimals. */
export function amountText(amount: number): string {
  return groupIndian(amount, { decimals: 2 });
}

const average = (amounts: number[]) =>
  amounts.length ? Math.round(amounts.reduce((one, other) => one + other, 0) / amounts.length) : 0;

/** "allAccounts" stands for all of them together and comes first. */
export function accountNumbers({ customer }: FinanceState): string[] {
  return ['allAccounts', ...customer.accounts.map(({ accountNumber }) => accountNumber)];
}

export function entriesOf({ ledger }: FinanceState, accountNumber: string, kind?: TransactionKind) {
  return ledger.filter(
    entry =>
      (accountNumber === 'allAccounts' || entry.accountNumber === accountNumber) &&
      (kind === undefined || entry.kind === kind),
  );
}

/** Months since the budget stand in `budget`, earlier ones in `balance`; the others list both. */
export function accountWiseSummary(state: FinanceState, now: Date, pictures: Pictures) {
  const months = shownMonths(now);
  const planned = budgetMonths(state, now);
  const earlier = months.slice(planned.length);
  return accountNumbers(state).map((accountNumber, index) => {
    const totals = monthlyTotals(state, accountNumber, months);
    const bills = upcomingBills(entriesOf(state, accountNumber, 'expense'), now);
    const isAll = accountNumber === 'allAccounts';
    return {
      id: index + 1,
      accountNumber,
      income: { id: 1, txnSummary: months.map(kindMonth(totals, 'income', pictures)) },
      investment: {
        id: 2,
        txnSummary: months.map(kindMonth(totals, 'investment', pictures)),
        offer: [{ id: 1, ...savingsOffer(pictures) }],
      },
      expense: {
        id: 3,
        txnSummary: months.map((month, position) => ({
          ...kindMonth(totals, 'expense', pictures)(month, position),
          ...outflowFigures(state, totals, month, bills, pictures),
        })),
      },
      balance: {
        id: 4,
        txnSummary: earlier.map((month, position) => balanceMonth(totals, month, position)),
        offers: [{ id: 1, ...savingsOffer(pictures) }],
      },
      ...(isAll &&
        planned.length > 0 && {
          budget: {
            id: 5,
            txnSummary: planned.map((month, position) =>
              budgetMonth(state, totals, month, position, pictures),
            ),
            offer: [savingsOffer(pictures)],
          },
        }),
    };
  });
}

type Totals = ReturnType<typeof monthlyTotals>;

function monthlyTotals(state: FinanceState, accountNumber: string, months: Month[]) {
  const nameOf = ({ month, year }: Month, kind: TransactionKind) => `${month} ${year} ${kind}`;
  const groups = new Map(
    groupsBy(entriesOf(state, accountNumber), ({ day, kind }) => nameOf(monthOf(day), kind)),
  );
  const of = (month: Month, kind: TransactionKind) => groups.get(nameOf(month, kind)) ?? [];
  const total = (month: Month, kind: TransactionKind) => sum(of(month, kind));
  const averageOf = (kind: TransactionKind) =>
    average(months.slice(1).map(month => total(month, kind)));
  return { of, total, averageOf };
}

function kindMonth(totals: Totals, kind: TransactionKind, pictures: Pictures) {
  return (month: Month, position: number) => {
    const entries = totals.of(month, kind);
    const total = sum(entries);
    const most = Math.min(totals.averageOf(kind), totals.total(month, 'income'));
    const isGood = kind === 'expense' ? total <= most : total > 0;
    return {
      id: position + 1,
      ...month,
      feelFactor: isGood ? 'Good' : 'High',
      feelFactorIconUrl: pictures.drawing(isGood ? 'thumb' : 'warning', '#fe773a'),
      totalAmountText: 'Total',
      totalAmountValue: amountText(total),
      totalAmount: total,
      ...(kind === 'income' && { avgMonthlyIncomeAmount: totals.averageOf('income') }),
      categories: categoriesOf(entries, pictures),
    };
  };
}

function categoriesOf(entries: Entry[], pictures: Pictures) {
  const total = sum(entries) || 1;
  return groupsBy(entries, entry => entry.category).map(([name, group], index) => {
    const category = categoryNamed(name);
    const { drawing = 'grid', color = '#8e7cc3' } = category ?? {};
    return {
      id: index + 1,
      catName: name,
      // For the category's own ground, and for a white page.
      iconUrl: pictures.drawing(drawing, '#ffffff'),
      graphIconUrl: pictures.drawing(drawing, color),
      amount: sum(group),
      amountText: amountText(sum(group)),
      percentage: `${((sum(group) / total) * 100).toFixed(1)}%`,
      numOfTxn: group.length,
      graphColor: category?.color ?? '',
      ...(name === 'Entertainment' && {
        offer: {
          title: 'Two tickets for the price of one',
          desc: 'Get the offer',
          button: { text: 'GET IT', url: '#OffersSection' },
          backgroundImageUrl: '',
        },
      }),
    };
  });
}

function outflowFigures(
  { budget }: FinanceState,
  totals: Totals,
  month: Month,
  bills: Entry[],
  pictures: Pictures,
) {
  const income = totals.total(month, 'income');
  const balance = income - totals.total(month, 'expense');
  const merchants = groupsBy(totals.of(month, 'expense'), entry => entry.merchant);
  return {
    numOfUpcomingTxns: bills.length,
    upcomingTxnsTotalAmount: sum(bills),
    createBudgetOption: !budget,
    balanceAmount: balance,
    balanceAmountText: amountText(balance),
    recExpenseAmount: Math.round(income * 0.7),
    recExpensePrcntg: 70,
    merchants: merchants.map(([merchantName, group], index) => ({
      id: index + 1,
      merchantName,
      iconUrl: pictures.merchant(merchantName),
      amount: sum(group),
      amountText: amountText(sum(group)),
      numOfTxn: group.length,
      category: group[0]?.category,
    })),
  };
}

function balanceMonth(totals: Totals, month: Month, position: number) {
  const spent = totals.total(month, 'expense') + totals.total(month, 'investment');
  const balance = totals.total(month, 'income') - spent;
  const others = 21500 - position * 350;
  return {
    id: position + 1,
    ...month,
    peopleLikeYouMessage:
      balance < others ? 'People like you keep more for themselves' : 'You keep more than they do',
    accountHolderBalanceText: amountText(balance),
    accountHolderBalance: balance,
    peopleLikeYouBalance: others,
    avgBalance: amountText(others),
  };
}

function budgetMonth(
  { budget }: FinanceState,
  totals: Totals,
  month: Month,
  position: number,
  pictures: Pictures,
) {
  const { total = 0, split = {} } = budget ?? {};
  const income = totals.total(month, 'income');
  const expense = totals.total(month, 'expense');
  const averageIncome = totals.averageOf('income');
  const averageSavings = averageIncome - totals.averageOf('expense');
  return {
    id: position + 1,
    ...month,
    ...withText('budgetDeviationAmount', total - expense),
    ...withText('budgetAmount', total),
    ...withText('expenseAmount', expense),
    ...withText('incomeAmount', income),
    ...withText('avgIncomeAmount', averageIncome),
    ...withText('avgSavingsAmount', averageSavings),
    ...withText('savingsAmount', income - expense),
    categories: Object.entries(split).map(([catName, budgetAmt], index) => {
      const spent = sum(totals.of(month, 'expense').filter(entry => entry.category === catName));
      const category = categoryNamed(catName);
      return {
        id: index + 1,
        catName,
        catColor: category?.color,
        budgetColor: '#fdd8b8',
        categoryIconUrl: pictures.drawing(
          category?.drawing ?? 'grid',
          category?.color ?? '#888888',
        ),
        budgetAmt,
        budgetAmtText: amountText(budgetAmt),
        expensesAmt: spent,
        expensesAmtText: amountText(spent),
        ...withText('budgetDeviationAmount', Math.abs(spent - budgetAmt)),
        overSpent: spent > budgetAmt,
      };
    }),
  };
}

type WithText<Name extends string> = Record<Name, number> & Record<`${Name}Text`, string>;

function withText<Name extends string>(name: Name, amount: number) {
  return { [name]: amount, [`${name}Text`]: amountText(amount) } as WithText<Name>;
}

/** This month at a glance, for the dashboard. */
export function analysis(state: FinanceState, now: Date, pictures: Pictures) {
  const months = shownMonths(now);
  const [month] = months;
  if (!month) return {};
  const totals = monthlyTotals(state, 'allAccounts', months);
  const income = totals.total(month, 'income');
  const expense = totals.total(month, 'expense');
  const investment = totals.total(month, 'investment');
  const averageIncome = totals.averageOf('income');
  const averageSavings = averageIncome - totals.averageOf('expense');
  const savings = income - expense;
  const ofIncome = (amount: number) => (income ? Math.round((amount / income) * 1000) / 10 : 0);
  const total = state.budget?.total ?? 0;
  return {
    type: state.budget ? 'budget' : 'spending',
    spending: {
      ...withText('incomeAmount', income),
      ...withText('expenseAmount', expense),
      ...withText('investmentAmount', investment),
      peopleLikeYouAvgExpense: amountText(41800),
      balanceTypeText: income >= expense + investment ? 'Balance' : 'Overspent',
      balanceTypeIconUrl: pictures.drawing('thumb', '#fe773a'),
      balanceAmount: amountText(Math.abs(income - expense - investment)),
      bckgColorCenter: '#ffffff',
      expenseIncomeRatio: ofIncome(expense),
      investmentIncomeRatio: ofIncome(investment),
      avgMonthlyIncomeAmount: averageIncome,
      recExpenseAmount: Math.round(income * 0.7),
      recExpensePrcntg: 70,
    },
    budget: {
      income: {
        ...withText('incomeAmount', income),
        ...withText('avgIncomeAmount', averageIncome),
      },
      expenses: {
        ...withText('budgetAmount', total),
        ...withText('expenseAmount', expense),
        budgetDeviationAmount: expense - total,
      },
      savings: {
        ...withText('avgSavingsAmount', averageSavings),
        ...withText('savingsAmount', savings),
        ...withText('extraSavingsAmount', savings - averageSavings),
        // Also for those who keep to their budget in a month that brings less than usual.
        offer:
          savings > averageSavings || (expense < total && income < averageIncome)
            ? savingsOffer(pictures)
            : '',
      },
    },
  };
}

/** What each category took, month by month. */
export function categoryGraph(state: FinanceState, now: Date, pictures: Pictures) {
  const months = shownMonths(now);
  return accountNumbers(state).map(accountNumber => {
    const totals = monthlyTotals(state, accountNumber, months);
    const series = (kind: TransactionKind) =>
      categories
        .filter(category => category.kind === kind)
        .map(({ name, color, drawing }) => ({
          categoryName: name,
          categoryIconUrl: pictures.drawing(drawing, '#ffffff'),
          categorySelectedIconUrl: pictures.drawing(drawing, color),
          graphCatTxnColor: color,
          graphTotalTxnColor: '#fdd8b8',
          txnsSummary: months.map(month => {
            const entries = totals.of(month, kind).filter(entry => entry.category === name);
            return {
              ...month,
              totalMonthlyTxnAmount: totals.total(month, kind),
              totalCatTxnAmount: sum(entries),
              numOfTxn: entries.length,
            };
          }),
        }));
    return {
      accountNumber,
      income: series('income'),
      investment: series('investment'),
      expense: series('expense'),
    };
  });
}

/** Groups with the largest sum first. */
function groupsBy(entries: Entry[], keyOf: (entry: Entry) => string): [string, Entry[]][] {
  const groups = new Map<string, Entry[]>();
  for (const entry of entries) {
    const key = keyOf(entry);
    groups.set(key, [...(groups.get(key) ?? []), entry]);
  }
  return [...groups].sort(([, one], [, other]) => sum(other) - sum(one));
}
