import type { Request } from './replies';

const moved = (amount: string) => (request: Request) => `₹ ${request.amount(amount)} moved`;
const asked = (request: Request) => `₹ ${request.amount('amount')} asked for`;
const named = (deed: string) => (request: Request) => `${deed}: ${request.text('name')}`;

/** What an accepted operation has done, in a line that tells it to whoever counts what the bank did. */
export const deeds: Record<string, (request: Request) => string> = {
  addProperty: named('Property added'),
  addLanlord: named('Landlord added'),
  addTenant: named('Tenant added'),
  addReminder: named('Reminder set'),
  uploadDocument: request => `Document stored: ${request.text('documentName')}`,
  sorvexMerchantRegistration: () => 'Enrolled for cards',

  withInQorvi: moved('amount'),
  impsTransfer: moved('amount'),
  neftTransfer: request =>
    Number(request.text('totalNoOfPayments')) > 0
      ? `Series of ${request.text('totalNoOfPayments')} planned`
      : moved('amount')(request),
  rtgsTransfer: moved('amount'),
  makeBrinvoTransfer: moved('amount'),
  quickPay: moved('tranAmt'),
  qorviPayRequest: moved('amount'),
  upiPayment: moved('amount'),
  qorviCollectRequest: asked,
  collectrequest: asked,
};
