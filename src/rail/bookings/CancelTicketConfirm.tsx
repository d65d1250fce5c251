import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { text } from '../../shell/kit/look';
import { gaTrackView } from '../core/analytics';
import { BookingHeader } from '../kit/BookingCard';
import { SuccessBanner } from '../kit/SuccessBanner';
import { Table } from '../kit/Table';
import { isTicked } from './passengerTicks';
import type { BookingsScreenProps } from './routes';
import { OutcomePage } from './StepPage';

/** What was cancelled, and what the customer gets back for it. */
export function CancelTicketConfirm({ route }: BookingsScreenProps<'CancelTicketConfirm'>) {
  const { booking, passengers, cancelResp } = route.params;
  const { name, currentStatus, refundAmount } = cancelResp;
  const isWhole = currentStatus.length > 0 && currentStatus.every(status => status === 'CAN');
  const cancelled = isWhole ? { ...booking, ticketStatus: 'CAN' } : booking;

  useEffect(() => gaTrackView('CANCEL_TICKET_SUCCESS'), []);

  return (
    <OutcomePage>
      <SuccessBanner title="Dear customer, your ticket has been successfully cancelled" />
      <Text style={[text.strong, styles.refund]}>
        {`You will receive the refund amount ${refundAmount && `of ₹ ${refundAmount}/- `}in 7 - 10 working days after it is processed by IRCTC`}
      </Text>
      <BookingHeader booking={cancelled} />
      <Card title="Passenger List">
        <Table
          columns={{ Name: 2.2, 'Current Status': 1.6 }}
          rows={name
            .map((one, position) => [one, currentStatus[position] ?? ''])
            .filter((_, position) => isTicked(passengers, position))}
        />
      </Card>
    </OutcomePage>
  );
}

const styles = StyleSheet.create({
  refund: { paddingHorizontal: 12, lineHeight: 22, textAlign: 'center' },
});
