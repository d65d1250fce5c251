export interface SpendingArc {
  /** In turns from twelve o'clock. */
  from: number;
  turns: number;
}

/** Outflows and investments, in percent of the inflows, on a ring for the inflows; more than that fills it. */
export function spendingArcs(
  expenseRatio: number,
  investmentRatio: number,
): [expense: SpendingArc, investment: SpendingArc] {
  const whole = Math.max(100, expenseRatio + investmentRatio);
  const expense = expenseRatio / whole;
  return [
    { from: 0, turns: expense },
    { from: expense, turns: investmentRatio / whole },
  ];
}
