import { dayOf } from '../../../src/common/kolkata';
import { isRightOtp } from './payees';
import {
  accepted,
  type Operation,
  type RentCall,
  type Reply,
  type Request,
  refused,
} from './replies';
import { nextId, type Payee, type Payment, type RentServerState, type Schedule } from './state';

/** Records of payments, and what moves the money: transfers and UPI. */
export const paymentOperations: Record<string, Operation> = {
  /** A payment for a later day is kept as a schedule. */
  addPayment({ state, now, tell }, request) {
    const payment = recorded(state, request, dayOf(now));
    if (request.text('whenToPay') === 'L') {
      const schedule = scheduleOf(payment, request);
      state.schedules.push(schedule);
      tell(`Scheduled: ${told(schedule)}`);
    } else state.payments.push(payment);
    return accepted({ paymentId: payment.paymentId });
  },

  updatePayment({ state, now }, request) {
    const payment = state.payments.find(one => one.paymentId === request.text('paymentId'));
    if (!payment) return refused('100', 'No such payment');
    payment.refNo = request.text('paymentRefNo');
    payment.paymentStauts = request.text('paymentStatus') === 'S' ? 'S' : 'I';
    payment.amount = request.amount('amount') || payment.amount;
    payment.updatedAt = dayOf(now);
    markPaid(state, payment);
    return accepted();
  },

  getPayments({ state }, request) {
    const from = request.text('txtFromDate');
    const to = request.text('txtToDate') || '9999';
    const type = { Credit: 'C', Debit: 'P' }[request.text('txnType')];
    const name = request.text('propertyName');
    const payments = listed(state)
      .filter(one => one.paymentDt >= from && one.paymentDt <= to)
      .filter(one => !type || one.txnType === type)
      .filter(one => !name || name === 'All' || one.propertyName === name);
    return accepted({ payments: payments.reverse() });
  },

  // The retail host, one operation for each kind of transfer.
  withInQorvi: (call, request) => retailTransfer(call, request),
  impsTransfer: (call, request) =>
    request.amount('amount') > 500_000
      ? wrapped('IMPS takes up to 5,00,000.')
      : retailTransfer(call, request),
  /** With a number of payments it only plans them. */
  neftTransfer(call, request) {
    if (!(Number(request.text('totalNoOfPayments')) > 0)) return retailTransfer(call, request);
    const fault = retailPayeeFault(call.state, request);
    if (fault) return refused('157', fault);
    const [count, day] = [request.text('totalNoOfPayments'), request.text('scheduleDate')];
    call.tell(`Payments planned: ${count} of ₹ ${request.amount('amount')} from ${day}`);
    return accepted({ refrenceNo: reference(call.state) });
  },
  rtgsTransfer: (call, request) =>
    request.amount('amount') < 200_000
      ? wrapped('RTGS starts at 2,00,000.')
      : retailTransfer(call, request),

  // The business host, after a one-time password.
  makeBrinvoTransfer(call, request) {
    const { state } = call;
    if (!isRightOtp(state, request.text('otpValue'))) return refused('110', 'Invalid OTP');
    const payee = state.payees.find(one => `L-${one.payeeId}` === request.text('toAccount'));
    if (payee?.accNo !== request.text('payeeAccNum')) {
      return refused('120', 'The payee is not registered.');
    }
    const amount = request.amount('amount');
    const fault = debit(call, request.text('fromAccount'), amount, payee.accNo);
    if (fault) return refused('120', fault);
    return accepted({ refID: reference(state), txnAmount: amount });
  },
  quickPay(call, request) {
    const { state } = call;
    if (!isRightOtp(state, request.text('otpValue'))) {
      return refused('110', 'Invalid OTP', { message: 'Invalid OTP' });
    }
    const fault = debit(
      call,
      request.text('fromAccount'),
      request.amount('tranAmt'),
      request.text('toAccount'),
    );
    if (fault) return refused('120', fault, { message: fault });
    return accepted({ refID: reference(state), message: 'Transfer completed' });
  },

  qorviVpaList: ({ state }) => accepted({ vpasList: state.upiAddresses }),
  listVirtualAddresses: ({ state }) =>
    state.upiAddresses.length > 0
      ? accepted({ va: state.upiAddresses })
      : refused('147', 'No UPI address is registered'),
  qorviValidateVPA: checkAddress,
  validateVPA: checkAddress,
  listcustomeraccounts({ state }, request) {
    if (!isOwnAddress(state, request.text('vpa'))) return refused('100', 'Unknown UPI address');
    return accepted({
      listCustomerDetails: state.accounts.map(({ accNo }) => ({ account: accNo })),
    });
  },

  qorviPayRequest: (call, request) =>
    payByUpi(call, request, 'payerVirtualAddr', 'payeeVirtualAddr'),
  upiPayment: (call, request) => payByUpi(call, request, 'payerVPA', 'payeeVPA'),
  qorviCollectRequest: (call, request) =>
    collectByUpi(call, request, 'payeeVirtualAddr', 'payerVirtualAddr'),
  collectrequest: (call, request) => collectByUpi(call, request, 'payeeVPA', 'payerVPA'),
};

/** All that was recorded, the oldest first, also what was never paid. */
export function listed(state: RentServerState): Payment[] {
  return state.payments.toSorted((one, other) => one.paymentDt.localeCompare(other.paymentDt));
}

/** Payments whose money has moved. */
export function settled(state: RentServerState): Payment[] {
  return listed(state).filter(payment => payment.paymentStauts === 'S');
}

export function reference(state: RentServerState): string {
  return `RF${nextId(state)}${state.lastId % 97}`;
}

export function markPaid(state: RentServerState, payment: Payment) {
  const property = state.properties.find(one => one.propertyId === payment.propertyId);
  if (property) property.lastPaymentDt = payment.updatedAt;
  const party = state.parties.find(one => one.landlordTenantId === payment.landlordTenantId);
  if (party) party.lastPaidFlag = 1;
}

function recorded(state: RentServerState, request: Request, today: string): Payment {
  const { landLordTenantId, ...sent } = request.fields;
  const collected = request.text('payOrColl') === 'C';
  return {
    ...sent,
    paymentId: nextId(state),
    rentUserId: state.profile.rentUserId,
    payeeName: request.text('payeeName'),
    payerName: request.text('payerName'),
    remarks: request.text('remarks'),
    userRole: request.text('userRole') === 'LRD' ? 'LRD' : 'TNT',
    amount: request.amount('amount'),
    propertyId: request.text('propertyId') || null,
    propertyName: request.text('propertyName') || null,
    landlordTenantId: request.text('landLordTenantId'),
    paymentDt: request.day('paymentDt') || today,
    txnType: collected ? 'C' : 'P',
    status: 'A',
    refNo: '',
    paymentStauts: 'I',
    updatedAt: today,
  };
}

export function scheduleOf(payment: Payment, request: Request): Schedule {
  return {
    paymentId: payment.paymentId,
    propertyId: payment.propertyId ?? '',
    propertyName: payment.propertyName ?? '',
    landlordTenantId: payment.landlordTenantId ?? '',
    amount: payment.amount,
    scheduledDt: payment.paymentDt,
    paymentDt: payment.paymentDt,
    payOrColl: payment.txnType,
    paymentType: request.text('paymentType') === 'R' ? 'R' : 'O',
    installmentAmount: request.text('installmentAmount'),
    userRole: payment.userRole,
    remarks: payment.remarks,
    updatedAt: payment.updatedAt,
  };
}

export const told = ({ amount, paymentDt, paymentType, installmentAmount }: Schedule) =>
  `₹ ${amount} on ${paymentDt}${paymentType === 'R' ? `, ${installmentAmount} times` : ''}`;

/** Takes the money off an own account; says what speaks against it. */
function debit(
  { state, tell }: RentCall,
  accNo: string,
  amount: number,
  payee: string,
): string | undefined {
  const account = state.accounts.find(one => one.accNo === accNo);
  if (!account) return 'The debit account is not yours.';
  if (amount <= 0) return 'The amount is not valid.';
  if (amount > account.balance) return 'Insufficient balance in the account.';
  account.balance -= amount;
  tell(`₹ ${amount} debited from ${accNo} for ${payee}`);
  return undefined;
}

function retailTransfer(call: RentCall, request: Request): Reply {
  const { state } = call;
  const fault =
    retailPayeeFault(state, request) ??
    debit(call, request.text('fromAccount'), request.amount('amount'), request.text('beneName'));
  if (fault) return refused('157', fault, { message: fault });
  return accepted({ refrenceNo: reference(state) });
}

/** Some services want the payee's account and id in one text, with the IFSC between them. */
function retailPayeeFault(state: RentServerState, request: Request): string | undefined {
  const joined = request.text('consumerNumber');
  const isMeant = ({ payeeId, accNo, ifscCode }: Payee) =>
    joined
      ? joined === `${accNo.padEnd(accNo.length + 24)}${ifscCode}${payeeId}`
      : request.text('payeeListId') === `L-${payeeId}` && request.text('toAccount') === accNo;
  return state.payees.some(isMeant) ? undefined : 'The payee is not registered.';
}

/** How the transfer services behind the retail host word a refusal. */
function wrapped(text: string): Reply {
  return refused('120', 'Failure', { message: `<MESSAGE>${text}</MESSAGE>` });
}

const handles = ['qorvi', 'okpay', 'upi'];

function isAddress(address: string): boolean {
  const [name = '', handle = ''] = address.split('@');
  return /^[\w.-]{2,}$/.test(name) && handles.includes(handle);
}

/** Without what the retail host lists behind it. */
function isOwnAddress(state: RentServerState, address: string): boolean {
  return state.upiAddresses.some(entry => entry.split('|')[0] === address);
}

function checkAddress(_: RentCall, request: Request): Reply {
  const known = isAddress(request.text('virtualAddress'));
  return known ? accepted() : refused('100', 'The UPI address does not exist');
}

function payByUpi(call: RentCall, request: Request, payer: string, payee: string): Reply {
  const { state } = call;
  const amount = request.amount('amount');
  const fault =
    (!isOwnAddress(state, request.text(payer)) && 'The paying UPI address is not yours.') ||
    (!isAddress(request.text(payee)) && 'The UPI address does not exist.') ||
    (amount > 100_000 && 'UPI takes up to 1,00,000 a day.') ||
    debit(call, state.accounts[0]?.accNo ?? '', amount, request.text(payee));
  if (fault) return refused('120', fault, { message: fault });
  return accepted({ refID: reference(state) });
}

function collectByUpi(
  { state, tell }: RentCall,
  request: Request,
  payee: string,
  payer: string,
): Reply {
  if (!isOwnAddress(state, request.text(payee))) {
    const text = 'The receiving UPI address is not yours.';
    return refused('120', text, { message: text });
  }
  if (!isAddress(request.text(payer))) {
    const text = 'The UPI address does not exist.';
    return refused('120', text, { message: text });
  }
  tell(`₹ ${request.amount('amount')} asked for from ${request.text(payer)}`);
  return accepted({ refID: reference(state) });
}
