interface MonthAmounts {
  incomeAmount?: number;
  expenseAmount?: number;
}

/** Whether more came in than went out, as the host's campaigns have it. */
export function spendingValue({ incomeAmount, expenseAmount }: MonthAmounts = {}): string {
  const rest = (incomeAmount ?? Number.NaN) - (expenseAmount ?? Number.NaN);
  if (rest > 0) return 'Income>Spending';
  return rest < 0 ? 'Income < Spending' : 'Income = Spending';
}
