/** An amount as a ring: how far it runs, 1 being a full turn, and its colours along the way. */
export interface AmountRing {
  turns: number;
  colors: readonly string[];
  /** The part that the ring leaves open. */
  track: string;
}

/** What became of a month with a budget, in rupees. */
export interface BudgetFigures {
  incomeAmount?: number;
  avgIncomeAmount?: number;
  expenseAmount?: number;
  budgetAmount?: number;
  savingsAmount?: number;
  avgSavingsAmount?: number;
}

/** From the outside in: inflows beside the usual ones, outflows beside the budget, savings beside the usual ones. */
export function budgetRings(figures: BudgetFigures): [AmountRing, AmountRing, AmountRing] {
  const saved = Math.max(figures.savingsAmount ?? 0, 0);
  return [
    { ...looks.income, turns: ratio(figures.incomeAmount, figures.avgIncomeAmount) },
    { ...looks.expense, turns: ratio(figures.expenseAmount, figures.budgetAmount) },
    { ...looks.savings, turns: ratio(saved, figures.avgSavingsAmount) },
  ];
}

function ratio(amount = 0, usual = 0): number {
  return usual > 0 ? Math.round(Math.abs(amount / usual) * 100) / 100 : 0;
}

const looks = {
  income: { colors: ['#ffc535', '#ff8615'], track: 'rgb(255, 216, 197)' },
  expense: { colors: ['#ff925a', '#f03f18'], track: 'rgb(245, 226, 220)' },
  savings: { colors: ['#55d079', '#179967'], track: 'rgb(210, 252, 237)' },
} as const;
