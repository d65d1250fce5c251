import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useWhenOpened } from '../../../common/useWhenOpened';
import { Card } from '../../../shell/kit/Card';
import { ThreeBounceSpinner } from '../../../shell/kit/ThreeBounceSpinner';
import { quiet } from '../../core/endings';
import type { ListedPayment, RentSchedule } from '../../core/payment';
import type { RentAnswer } from '../../core/reply';
import { useChain } from '../../core/useChain';
import { EmptyList } from '../../kit/EmptyList';
import { type Column, Table, TwoLines } from '../Table';

type Payment = Pick<
  ListedPayment | RentSchedule,
  'paymentId' | 'propertyName' | 'remarks' | 'updatedAt' | 'amount'
>;

interface PaymentListProps {
  /** The heading over the names of the properties. */
  name: string;
  /** Asks the bank for the payments, once. */
  load: () => Promise<RentAnswer<{ payments: Payment[] }>>;
  none: string;
  /** When the bank gave no list. Without it, nothing shows then. */
  failed?: string;
}

/** Payments as the bank lists them. */
export function PaymentList({ name, load, none, failed }: PaymentListProps) {
  const chain = useChain();
  const { width, fontScale } = useWindowDimensions();
  // Large letters would break the words of four columns.
  const isNarrow = width / fontScale < 340;
  const [payments, setPayments] = useState<Payment[] | 'failed'>();
  useWhenOpened(() =>
    chain.ask('payments', {
      send: load,
      done({ payments: listed = [] }) {
        setPayments(listed);
        return undefined;
      },
      unanswered() {
        setPayments('failed');
        return quiet();
      },
    }),
  );

  if (!payments) return <ThreeBounceSpinner />;
  if (payments === 'failed') return failed && <EmptyList picture="statement" line={failed} />;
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
    { heading: 'Date', isWhole: true, cell: payment => payment.updatedAt },
    { heading: 'Amount', isWhole: true, isRight: true, cell: payment => String(payment.amount) },
  ];
}
