import { dayOf } from '../../../src/common/kolkata';
import { type Answer, page } from '../backEnd';
import { markPaid, reference, scheduleOf, told } from './payments';
import { accepted, type Operation, type RentCall, refused } from './replies';
import { nextId, type Payment } from './state';

/** Paying and collecting by card and net banking, and enrolling for it. */
export const cardOperations: Record<string, Operation> = {
  sorvexMerchantRegistration({ state, tell }, request) {
    if (!request.text('PAN_GIR_NUM')) {
      return refused('100', 'Refused', { Message: 'PAN is required for the enrolment.' });
    }
    state.merchantAccount = request.text('creditAccountNumber');
    for (const party of state.parties) {
      if (party.type === 'TNT') party.qoid = `QO-${party.landlordTenantId}`;
    }
    tell('Enrolled for cards');
    return accepted({ Message: 'Enrolled' });
  },
  sendMerchantNotification: () => accepted(),

  paymentInitiation({ state, now, address, tell }, request) {
    const party = state.parties.find(
      one => one.landlordTenantId === request.text('landlordTenantId'),
    );
    if (!party?.qoid) return refused('100', 'Refused', { message: 'Not enrolled for cards.' });
    const collects = request.text('payOrCollect') === 'C';
    const today = dayOf(now);
    const payment: Payment = {
      ...request.fields,
      paymentId: nextId(state),
      rentUserId: state.profile.rentUserId,
      payeeName: request.text('payeeName'),
      payerName: request.text('payerName'),
      remarks: request.text('remarks'),
      propertyId: request.text('propertyId') || null,
      status: 'A',
      refNo: '',
      paymentStauts: 'I',
      txnType: collects ? 'C' : 'P',
      userRole: collects ? 'LRD' : 'TNT',
      amount: request.amount('tranAmount'),
      propertyName: request.text('propertName'),
      landlordTenantId: party.landlordTenantId,
      paymentMode: 'Credit Card',
      paymentDt: request.day('scheduleDate') || today,
      updatedAt: today,
    };
    if (collects) {
      if (request.text('scheduleDate')) {
        const schedule = scheduleOf(payment, request);
        state.schedules.push(schedule);
        tell(`Scheduled: ${told(schedule)}`);
      }
      const landlordAccountNo = state.merchantAccount;
      tell(`₹ ${payment.amount} asked for from ${party.name}`);
      return accepted({ ReferenceNumber: reference(state), landlordAccountNo });
    }
    state.cardPayments.set(payment.paymentId, payment);
    return accepted({ URL: `${address}/rentapp/card/${payment.paymentId}` });
  },
};

/** The bank's page on which the card pays. It ends on an address that the program waits for. */
export function cardPage({ state, params, address }: RentCall): Answer {
  const payment = state.cardPayments.get(params.id ?? '');
  if (!payment) return page('<p>This payment is closed.</p>', { status: 404 });
  const to = (result: string) => `${address}/rentapp/${result}?payment=${payment.paymentId}`;
  return page(`<!doctype html><meta name="viewport" content="width=device-width">
<title>Card payment</title>
<style>
  body { font: 16px/1.5 sans-serif; margin: 24px; color: #20446c }
  a { display: block; margin: 12px 0; padding: 14px; border-radius: 24px; text-align: center;
      text-decoration: none; background: #20446c; color: #fff }
  a + a { background: #e9eef3; color: #20446c }
</style>
<h1>Card payment</h1>
<p>Rs. ${payment.amount.toFixed(2)} by card ending 4417</p>
<a href="${to('success')}">Pay</a>
<a href="${to('failure')}">Decline</a>
<a href="${to('callBack')}">Cancel</a>`);
}

export function cardResult({ state, query, path, tell }: RentCall): Answer {
  const payment = state.cardPayments.get(query.get('payment') ?? '');
  if (payment && path.endsWith('/success')) {
    Object.assign(payment, { paymentStauts: 'S', refNo: reference(state) });
    state.payments.push(payment);
    markPaid(state, payment);
    tell(`₹ ${payment.amount} paid by card for ${payment.payeeName}`);
  }
  if (payment) state.cardPayments.delete(payment.paymentId);
  return page('<p>Back to the app.</p>');
}
