import { useEffect } from 'react';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { gaTrackView } from '../core/analytics';
import { RailApi } from '../core/api';
import { formatDateStr } from '../core/journeyTimes';
import type { ReplyRules } from '../core/replies';
import { useRailDialogs } from '../kit/useRailDialogs';
import { PassengerPicker } from './PassengerPicker';
import { isTicked, nobody, tdrTicks, usePassengerTicks } from './passengerTicks';
import type { BookingsScreenProps } from './routes';
import { StepPage } from './StepPage';
import { useTicketChange } from './useTicketChange';

const tdrRules: ReplyRules<true> = {
  failed:
    'We do not know whether your TDR was filed. Please check the status of your ticket in My Bookings.',
  read: () => true,
};

/** For whom money is claimed back; then the claim is filed. */
export function TDRPassengers({ navigation, route }: BookingsScreenProps<'TDRPassengers'>) {
  const { booking, psgnDtlList, reason } = route.params;
  const dialogs = useRailDialogs();
  const changeTicket = useTicketChange();
  const ticks = usePassengerTicks(psgnDtlList, tdrTicks);

  useEffect(() => gaTrackView('TDR_PRECONF'), []);

  async function fileTDR() {
    if (ticks.passengers === nobody) return dialogs.showInfo('Select atleast on passenger');
    const request = {
      ...booking.received,
      reason,
      passengerDetailDTO: psgnDtlList
        .filter((_, position) => isTicked(ticks.passengers, position))
        .map(passenger => passenger.received),
    };
    const isFiled = await changeTicket(() => RailApi.fileTDR(request), tdrRules);
    if (!isFiled) return;
    // The way back leads to the list, not to what has been filed.
    navigation.popToTop();
    navigation.navigate('TDRConfirm');
  }

  return (
    <StepPage next="Proceed" onNext={fileTDR}>
      <Card title="Review your Details">
        <Fact name="PNR Number" value={booking.pnrNo} />
        <Fact name="Transaction ID" value={booking.bookingId} />
        <Fact name="From" value={booking.frmStationName} />
        <Fact name="To" value={booking.toStationName} />
        <Fact name="Date of Journey" value={formatDateStr(booking.journeyDate, 'DD-MMM-YYYY')} />
      </Card>
      <PassengerPicker
        title="Details of the Passengers to be cancelled"
        columns={{ Passenger: 1.3, Name: 2.4, Age: 0.8 }}
        rows={psgnDtlList.map(({ passengerName, passengerAge }, position) => [
          String(position + 1),
          passengerName,
          passengerAge,
        ])}
        ticks={ticks}
        onPress={ticks.toggleSelect}
      />
    </StepPage>
  );
}
