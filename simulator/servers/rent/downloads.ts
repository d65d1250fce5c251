import { type Answer, file, json } from '../backEnd';
import { pdf } from '../pdf';
import { settled } from './payments';
import type { RentCall } from './replies';

export function statement({ state, params }: RentCall): Answer {
  const { from = '', to = '', type = 'All', property = 'All' } = params;
  const wanted = { Credit: 'C', Debit: 'P' }[type];
  const rows = settled(state)
    .filter(one => one.paymentDt >= from && one.paymentDt <= to)
    .filter(one => !wanted || one.txnType === wanted)
    .filter(one => property === 'All' || one.propertyName === property)
    .map(one => `${one.paymentDt}   ${one.propertyName ?? one.payeeName}   Rs. ${one.amount}`);
  return asPdf([`Rent payments ${from} to ${to}`, state.profile.fullName, '', ...rows]);
}

export function receipt({ state, params }: RentCall): Answer {
  const payment = state.payments.find(one => one.paymentId === params.payment);
  if (!payment) return json({ error: 'No such payment' }, { status: 404 });
  return asPdf([
    'Rent receipt',
    `Property: ${payment.propertyName}`,
    `Paid by: ${payment.payerName}`,
    `Paid to: ${payment.payeeName}`,
    `Amount: Rs. ${payment.amount}`,
    `Date: ${payment.paymentDt}`,
    `Reference: ${payment.refNo}`,
  ]);
}

const asPdf = (lines: string[]): Answer => file(pdf(lines), 'application/pdf');
