import { formatAmount } from '../../core/amounts';
import type { RequestId, SystematicTransaction, SystematicType } from '../../core/records';
import { isStopped, stopSelectedTransaction } from '../../core/services/systematic';

export const MARIVEL_WARNING = 'Stopping a Marivel SIP will terminate the future Marivel SWPs also';

export const isMarivelSip = ({ MarivelSIP }: SystematicTransaction) => MarivelSIP === 'Yes';

/**
 * What the customer is asked before plans stop. Of several, a tick of an earlier visit may be out of sight. Their names come
 * last: a long list leaves no room below it for the question or the warning.
 */
export function stopQuestion(
  plans: SystematicTransaction[],
  usual = 'Are you sure you want to stop the transactions?',
): string {
  const question = plans.some(isMarivelSip) ? MARIVEL_WARNING : usual;
  return plans.length > 1 ? [question, '', ...plans.map(nameOf)].join('\n') : question;
}

const nameOf = ({ FromSchemeName, Amount }: SystematicTransaction) =>
  `${FromSchemeName} (₹${formatAmount(Amount)})`;

/** The ticked plans, in the order ticked. Those that are no longer listed can't be stopped. */
export const tickedPlans = (plans: SystematicTransaction[], ticked: RequestId[]) =>
  ticked.flatMap(id => plans.filter(({ RequestID }) => RequestID === id));

/** Stops plans. The text for the customer names those that still run. */
export async function stopPlans(
  plans: SystematicTransaction[],
  kind: SystematicType,
): Promise<{ areStopped: boolean; text: string }> {
  const ids = plans.map(({ RequestID }) => RequestID);
  const answer = await stopSelectedTransaction(ids, kind);
  if (answer.ended !== 'done') return { areStopped: false, text: answer.text };
  const running = plans.filter(({ RequestID }) => !isStopped(answer.result, RequestID));
  if (running.length === 0) return { areStopped: true, text: 'Transaction is stopped' };
  const names = running.map(nameOf);
  const rest = running.length < plans.length ? 'The others are stopped.' : 'Please try again.';
  return { areStopped: false, text: `We could not stop ${names.join(' and ')}. ${rest}` };
}
