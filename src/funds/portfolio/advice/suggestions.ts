import { type Day, formatDay, readDay } from '../../../common/kolkata';
import { isStartSip } from '../../core/adviceLines';
import { excessFault } from '../../core/amounts';
import { earliestStart, hasLeadTime } from '../../core/orderDays';
import { cartLine, type FundData, purchaseOf } from '../../core/orderLines';
import type { ClientCodeRecord, RebalancingLine } from '../../core/records';
import { minLumpsumModelAmnt, minSipModelAmnt } from '../../core/riskProfiles';

/** A fund that the adviser suggests. */
export interface Suggestion extends RebalancingLine {
  /** What becomes of its dividends, as the customer wants it. */
  selectedDividendOption?: string;
}

export type SuggestionKind = 'SIP' | 'One-Time';

/** How the two kinds of suggestions differ. */
export const suggestionKinds = {
  SIP: {
    transactionType: 1,
    least: 500,
    tooLittle: 'The minimum amount required for SIP suggestion is Rs. 500',
    /** Below this amount a model portfolio is rebalanced. */
    modelMinimum: minSipModelAmnt,
    goal: '2',
    amountField: 'SIPInvAmount',
    landing: 'sip_suggestions_landing_page',
    investing: 'MF_SIP',
  },
  'One-Time': {
    transactionType: 0,
    least: 1000,
    tooLittle: 'The minimum amount required for lumpsum suggestion is Rs. 1000',
    modelMinimum: minLumpsumModelAmnt,
    goal: '1',
    amountField: 'InvAmount',
    landing: 'lumpsum_suggestions_landing_page',
    investing: 'MF_One-time',
  },
} as const;

/** What is wrong with an amount that was typed. */
export function suggestedAmountFault(kind: SuggestionKind, amount: string): string | undefined {
  if (!Number(amount)) return 'Please Enter Total Investment Value';
  const { least, tooLittle } = suggestionKinds[kind];
  return Number(amount) < least ? tooLittle : excessFault(amount);
}

const START = 'DD MMM YYYY';
export const startOf = ({ sip_start_date = '' }: RebalancingLine) =>
  readDay(sip_start_date.trim(), START);
export const startText = (day: Day) => formatDay(day, START);

/** A suggestion as it comes. Clients whose registration isn't complete start their plans later. */
export const firstSuggestion =
  (client: ClientCodeRecord) =>
  (line: RebalancingLine): Suggestion => ({
    ...line,
    selectedDividendOption: line.DividendOption || 'P',
    ...(hasLeadTime(client) && { sip_start_date: startText(earliestStart(client)) }),
  });

/** The folio that is invested into; empty for a new one. */
export function folioOf({ folioid = '' }: RebalancingLine): string {
  const folio = folioid.trim();
  return folio === '0' ? '' : folio;
}

/** How many payments a plan has where the adviser doesn't say it. */
export const USUAL_MONTHS = 30;

/** What the transaction buys, for a cart line or an order. */
export function boughtWith(line: Suggestion, type: 0 | 1 | 6) {
  const start = type === 1 ? startOf(line) : undefined;
  return purchaseOf(
    {
      SchemeCode: line.schemeid ?? '',
      SCM_SCHEME_NAME: line.scheme_name ?? '',
      SchemeCategory: line.category,
      IsDividend: line.IsDividend ?? 0,
      DividendOption: line.DividendOption,
    },
    {
      type,
      amount: line.txnamount ?? '',
      folio: folioOf(line),
      dividendOption: line.selectedDividendOption,
      plan: start
        ? { frequency: 'M', instalments: line.sipmonths || USUAL_MONTHS, start }
        : undefined,
    },
  );
}

export const suggestedCartLine = (kind: SuggestionKind, line: Suggestion): FundData =>
  cartLine(boughtWith(line, suggestionKinds[kind].transactionType));

/** The least amount of one payment. */
export const leastAmountOf = (line: Suggestion) =>
  Number(isStartSip(line) ? line.sip_mn_amt : line.min_amt) || 0;
