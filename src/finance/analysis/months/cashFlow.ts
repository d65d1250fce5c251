import { currencyFormat } from '../../core/amounts';

interface CashFlow {
  accountHolderBalance?: number;
  peopleLikeYouBalance?: number;
}

export interface CashFlowStanding {
  title: string;
  /** By how much more was spent than came in, in whole rupees. */
  overspent?: string;
  /** Nothing is said of a month in which no money has moved yet. */
  line?: string;
}

/** What a month's cash flow means for the customer. `isIdle`: nothing came in or went out. */
export function cashFlowStanding(month: CashFlow, isIdle: boolean): CashFlowStanding {
  const { accountHolderBalance: own = 0, peopleLikeYouBalance: others = 0 } = month;
  const title = 'Monthly balance';
  if (own < 0) {
    return {
      title: 'Overspent amount ',
      overspent: `₹${Math.round(-own)}`,
      line: 'You overshot your spending this month',
    };
  }
  if (own === 0) return isIdle ? { title } : { title, line: 'You have spent all your income' };
  const praise = own > others ? 'Great! ' : '';
  return { title, line: `${praise}Your balance is well maintained` };
}

/** The usual cash flow of people like the customer, which the bank writes as a text. */
export function usualCashFlow(avgBalance = ''): string {
  const sign = avgBalance.includes('-') ? '-' : '';
  return `${sign}₹${currencyFormat(avgBalance)}`;
}
