import { useWindowDimensions } from 'react-native';
import { Card } from '../../../shell/kit/Card';
import { ThreeBounceSpinner } from '../../../shell/kit/ThreeBounceSpinner';
import { amountText } from '../../core/money';
import { dayOfPayment, type ListedPayment, type RentSchedule } from '../../core/payment';
import type { RentAnswer } from '../../core/reply';
import { EmptyList } from '../../kit/EmptyList';
import { useLoaded } from '../../kit/useLoaded';
import { type Column, Table, TwoLines } from '../Table';

type Payment = ListedPayment | RentSchedule;

interface PaymentListProps {
  /** The heading over the names of the properties. */
  name: string;
  load: () => Promise<RentAnswer<{ payments: Payment[] }>>;
  none: string;
}

/** Payments as the bank lists them. */
export function PaymentList({ name, load: send, none }: PaymentListProps) {
  const { width, fontScale } = useWindowDimensions();
  // Large letters would break the words of four columns.
  const isNarrow = width / fontScale < 340;
  const { body, hasFailed, load } = useLoaded(send);

  if (hasFailed) {
    const line = 'Your transactions could not be loaded.';
    return <EmptyList picture="statement" line={line} onRetry={load} />;
  }
  if (!body) return <ThreeBounceSpinner />;
  const { payments = [] } = body;
  if (payments.length === 0) return <EmptyList picture="statement" line={none} />;
  return (
    <Card>
      <Table
        columns={columnsOf(name, isNarrow)}
        rows={payments}
        keyOf={payment => payment.paymentId}
      />
    </Card>
  );
}

function columnsOf(name: string, isNarrow: boolean): Column<Payment>[] {
  const apart: Column<Payment>[] = [
    { heading: name, cell: payment => payment.propertyName },
    { heading: 'Remarks', cell: payment => payment.remarks },
  ];
  const together: Column<Payment> = {
    heading: `${name}\nRemarks`,
    cell: payment => <TwoLines line={payment.propertyName} below={payment.remarks} />,
  };
  return [
    ...(isNarrow ? [together] : apart),
    { heading: 'Date', isWhole: true, cell: dayOfPayment },
    { heading: 'Amount', isWhole: true, isRight: true, cell: ({ amount }) => amountText(amount) },
  ];
}
