import { type AnalyticsEvent, kindNames } from '../core/analytics';

export interface BackPress {
  /** Where the press is reported from; "dashboard" closes the program. */
  fromWhere?: string;
  BudgetCreatedFlag?: boolean;
  /** How the list of outflows was sorted when it was opened. */
  sortByForExpense?: string;
  hasBudget: boolean;
}

/** What a press is reported as; nothing from most places. */
export function backEvent(press: BackPress): AnalyticsEvent | undefined {
  const { fromWhere, BudgetCreatedFlag, sortByForExpense, hasBudget } = press;
  const screen_name = 'BackNav';
  if (fromWhere === 'Plentora') {
    const EventCategory = hasBudget ? 'Budget_Analyzer' : 'spend_analyzer';
    return { EventCategory, EventAction: 'Plentora_Back', screen_name };
  }
  const budgetName = budgetNames[fromWhere ?? ''];
  if (!budgetName) return undefined;
  if (BudgetCreatedFlag) {
    const EventLabel = `${budgetName}_Back`;
    return { EventCategory: budgetName, EventAction: 'See_All_Tnx', screen_name, EventLabel };
  }
  const byMerchant = fromWhere === 'expense' && sortByForExpense !== 'date';
  return {
    EventCategory: `${fromWhere}_spend_analyzer${byMerchant ? '_merchant' : ''}`,
    EventAction: `${fromWhere}_spend_analyzer_transaction`,
    screen_name,
    EventLabel: 'back_click',
  };
}

/** The transaction lists, as events name them once a budget exists. */
const budgetNames: Record<string, string> = kindNames;
