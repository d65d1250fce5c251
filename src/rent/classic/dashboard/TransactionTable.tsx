import { amountText } from '../../core/money';
import { dayOfPayment, type ListedPayment } from '../../core/payment';
import { type Column, Table, TwoLines } from '../Table';

const serial: Column<ListedPayment> = {
  heading: 'Sl. No.',
  isWhole: true,
  cell: (_, index) => String(index + 1),
};
const date: Column<ListedPayment> = {
  heading: 'Date',
  isWhole: true,
  cell: dayOfPayment,
};
const property: Column<ListedPayment> = {
  heading: 'Property Name',
  cell: payment => payment.propertyName,
};
const propertyAndReference: Column<ListedPayment> = {
  ...property,
  cell: ({ propertyName, refNo }) => <TwoLines line={propertyName} below={`refNO: ${refNo}`} />,
};
const amount: Column<ListedPayment> = {
  heading: 'Amount',
  isWhole: true,
  isRight: true,
  cell: payment => `₹${amountText(payment.amount)}`,
};

/** Payments, numbered. */
export function TransactionTable({
  payments,
  hasReferences,
}: {
  payments: ListedPayment[];
  /** Names under each property the reference of its payment. */
  hasReferences?: boolean;
}) {
  const columns = [serial, date, hasReferences ? propertyAndReference : property, amount];
  return <Table columns={columns} rows={payments} keyOf={({ paymentId }) => paymentId} />;
}
