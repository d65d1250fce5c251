import { useEffect, useState } from 'react';
import { Card } from '../../shell/kit/Card';
import { gaTrackView } from '../core/analytics';
import { BookingHeader } from '../kit/BookingCard';
import { Table } from '../kit/Table';
import { useRailDialogs } from '../kit/useRailDialogs';
import { cancel, cancelRules } from './cancellation';
import { isTicked } from './passengerTicks';
import type { BookingsScreenProps } from './routes';
import { StepPage } from './StepPage';
import { TermsTick } from './TermsTick';
import { useTicketChange } from './useTicketChange';

/** The passengers whose tickets are about to be cancelled, and the customer's consent. */
export function CancelTicketDetails({
  navigation,
  route,
}: BookingsScreenProps<'CancelTicketDetails'>) {
  const { booking, psgnDtlList, passengers } = route.params;
  const dialogs = useRailDialogs();
  const changeTicket = useTicketChange();
  const [tncAccepted, setTncAccepted] = useState(false);

  useEffect(() => gaTrackView('CANCEL_TICKET_PRECONF'), []);

  async function cancelTicket() {
    if (!tncAccepted) return dialogs.showInfo('Please accept terms and conditions');
    const cancelResp = await changeTicket(() => cancel(booking, passengers), cancelRules);
    if (!cancelResp) return;
    // The way back leads to the list, not to what has been cancelled.
    navigation.popToTop();
    navigation.navigate('CancelTicketConfirm', { booking, passengers, cancelResp });
  }

  return (
    <StepPage next="Cancel Ticket" onNext={cancelTicket}>
      <BookingHeader booking={booking} />
      <Card title="Passenger List">
        <Table
          columns={{ Name: 2.2, Age: 0.8, 'Current Status': 1.6 }}
          rows={psgnDtlList
            .filter((_, position) => isTicked(passengers, position))
            .map(({ passengerName, passengerAge, currentStatus }) => [
              passengerName,
              passengerAge,
              currentStatus,
            ])}
        />
      </Card>
      <Card>
        <TermsTick ticked={tncAccepted} onPress={() => setTncAccepted(!tncAccepted)} />
      </Card>
    </StepPage>
  );
}
