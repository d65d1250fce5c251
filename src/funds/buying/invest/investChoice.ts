import type { Day } from '../../../common/kolkata';
import { excessFault, formatAmount, isMultiple } from '../../core/amounts';
import { getFirstAvailableDate } from '../../core/orderDays';
import { type Purchase, purchaseOf, type Transaction } from '../../core/orderLines';
import {
  frequencyOf,
  instalmentCounts,
  limitOf,
  PERPETUAL,
  type Terms,
  termsByFrequency,
} from '../../core/planTerms';
import { readOrderValidation, type SchemeRecord } from '../../core/records';

export type Method = 'Lumpsum' | 'SIP' | 'FIP';

/** A scheme together with what it asks of a purchase. */
export interface InvestedFund extends SchemeRecord {
  /** Offers this method only. */
  invType?: Method;
}

interface MethodFacts {
  title: string;
  description: string;
  type: Purchase['type'];
  isAllowed: (fund: SchemeRecord) => boolean;
}

export const methods: Record<Method, MethodFacts> = {
  Lumpsum: {
    title: 'Lumpsum',
    description: 'One Time Investment',
    type: 0,
    isAllowed: fund => fund.PurchaseAllowed,
  },
  SIP: {
    title: 'Systematic Investment Plan',
    description: 'Regular investment',
    type: 1,
    isAllowed: fund => fund.SIPAllowed,
  },
  FIP: {
    title: 'Flexible Investment Plan',
    description: 'Regular investment at frequency of your choice',
    type: 6,
    isAllowed: fund => fund.PurchaseAllowed,
  },
};

/** The methods that a fund offers, in the order of their chips. */
export const offeredMethods = (fund: SchemeRecord) =>
  (Object.keys(methods) as Method[]).filter(method => methods[method].isAllowed(fund));

const flexibleFrequencies = ['D', 'W', 'M', 'Q', 'H', 'Y', 'F'];

/** The frequencies that a method has with a fund, each with its terms. */
export function termsOf(fund: InvestedFund, method: Method): Terms[] {
  const rules = readOrderValidation(fund);
  if (method !== 'SIP') {
    const least = limitOf(rules.SCM_MIN_PURCHASE_AMT);
    const most = limitOf(rules.SCM_MAX_PURCHASE_AMT);
    const letters = method === 'FIP' ? flexibleFrequencies : [''];
    return letters.map(letter => ({ ...frequencyOf(letter), least, most, leastInstalments: 1 }));
  }
  return termsByFrequency({
    frequencies: rules.SCM_SIP_FREQ,
    least: rules.MinSipInstAmt,
    most: rules.SCM_SIP_MAX_AMT,
    instalments: rules.MinSipNoOfInst,
    days: rules.SipStartDates,
  });
}

/** What the customer has chosen and typed. */
export interface InvestChoice {
  method: Method;
  terms: Terms;
  /** Without commas. */
  amount: string;
  instalments: string | number;
  start?: Day;
}

/** How many payments a plan can have. */
export const instalmentChoices = (least: number) => [PERPETUAL, ...instalmentCounts(least)];

/** A SIP of a fund without any frequency can't start. */
const noTerms: Terms = { value: '', label: '', leastInstalments: 1, days: [] };

/** Where a method begins: a SIP with monthly payments when the fund has them. */
export function firstChoice(fund: InvestedFund, method: Method, earliest: Day): InvestChoice {
  const all = termsOf(fund, method);
  const monthly = method === 'SIP' ? all.find(({ value }) => value === 'M') : undefined;
  return choiceOf(method, monthly ?? all[0] ?? noTerms, earliest);
}

/** The same method at another frequency. At the one that is chosen already, nothing changes. */
export function atFrequency(choice: InvestChoice, terms: Terms, earliest: Day): InvestChoice {
  if (terms.value === choice.terms.value) return choice;
  const next = choiceOf(choice.method, terms, earliest);
  const sameCounts = terms.leastInstalments === choice.terms.leastInstalments;
  return sameCounts ? { ...next, instalments: choice.instalments } : next;
}

const choiceOf = (method: Method, terms: Terms, earliest: Day): InvestChoice => ({
  method,
  terms,
  amount: String(terms.least ?? ''),
  instalments: PERPETUAL.value,
  start: firstStart(method, terms, earliest),
});

function firstStart(method: Method, { days }: Terms, earliest: Day): Day | undefined {
  if (method === 'Lumpsum') return undefined;
  return days ? getFirstAvailableDate(days, earliest) : earliest;
}

/** What is wrong with the amount. */
export function amountFault({ amount, terms }: InvestChoice, fund: InvestedFund) {
  const { least = 0, most } = terms;
  const multiple = readOrderValidation(fund).SCM_PUR_MULTIPLES_AMT;
  if (!amount || (!least && !Number(amount))) return 'Please enter an amount';
  if (Number(amount) < least) return `The minimum investment amount is Rs.${formatAmount(least)}`;
  const excess = excessFault(amount, most);
  if (excess || isMultiple(amount, multiple)) return excess;
  return `The investment amount of Fund ${formatAmount(amount)} should be in Multiples of  Rs ${multiple}, please change the investment amount`;
}

/** Amounts that are a tap away. */
export function presetAmounts({ least }: Terms): number[] {
  return least ? [2 * least, 5 * least, 10 * least] : [100, 500, 1000];
}

/** What is bought. */
export function purchased(
  fund: InvestedFund,
  { method, terms, instalments, start }: InvestChoice,
  details: Pick<Purchase, 'amount' | 'folio' | 'dividendOption'>,
): Transaction {
  const plan = start ? { frequency: terms.value, instalments, start } : undefined;
  return purchaseOf(fund, { type: methods[method].type, plan, ...details });
}
