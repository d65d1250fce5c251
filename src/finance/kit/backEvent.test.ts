import { expect, test } from 'vitest';
import { backEvent } from './backEvent';

test.each([
  [{ fromWhere: 'Plentora', hasBudget: true }, 'Budget_Analyzer Plentora_Back undefined'],
  [{ fromWhere: 'Plentora' }, 'spend_analyzer Plentora_Back undefined'],
  [{ fromWhere: 'expense', BudgetCreatedFlag: true }, 'Expenses See_All_Tnx Expenses_Back'],
  [
    { fromWhere: 'expense', sortByForExpense: 'merchant' },
    'expense_spend_analyzer_merchant expense_spend_analyzer_transaction back_click',
  ],
  [
    { fromWhere: 'income', sortByForExpense: 'merchant' },
    'income_spend_analyzer income_spend_analyzer_transaction back_click',
  ],
])('a press on back from %o is reported as %s', (press, reported) => {
  const event = backEvent({ hasBudget: false, ...press });
  expect(`${event?.EventCategory} ${event?.EventAction} ${event?.EventLabel}`).toBe(reported);
});

test('the way back from the dashboard and from nowhere is not reported', () => {
  expect(backEvent({ fromWhere: 'dashboard', hasBudget: false })).toBeUndefined();
  expect(backEvent({ hasBudget: false })).toBeUndefined();
});
