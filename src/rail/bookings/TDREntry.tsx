import { useEffect, useState } from 'react';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { ChoiceField } from '../../shell/kit/Field';
import type { Option } from '../../shell/kit/matchingOptions';
import { SearchablePicker } from '../../shell/kit/SearchablePicker';
import { gaTrackView } from '../core/analytics';
import { formatDateStr } from '../core/journeyTimes';
import { Table } from '../kit/Table';
import { useRailDialogs } from '../kit/useRailDialogs';
import type { BookingsScreenProps } from './routes';
import { StepPage } from './StepPage';
import { TermsTick } from './TermsTick';
import { TDR_REASONS } from './tdrReasons';

/** Why the customer wants money back for a ticket that can't be cancelled any more. */
export function TDREntry({ navigation, route }: BookingsScreenProps<'TDREntry'>) {
  const { booking, psgnDtlList } = route.params;
  const dialogs = useRailDialogs();
  const [reason, setReason] = useState<Option>();
  const [tncAccepted, setTncAccepted] = useState(false);
  const [isPickerOpen, setPickerOpen] = useState(false);

  useEffect(() => gaTrackView('TDR'), []);

  function onSelectReason(code: string, name: string) {
    setPickerOpen(false);
    setReason({ code, name });
  }

  function goToTDRPassengerDtl() {
    if (!reason) return dialogs.showInfo('Please select reason for filing TDR');
    if (!tncAccepted) return dialogs.showInfo('Please accept terms and conditions');
    navigation.navigate('TDRPassengers', { ...route.params, reason: reason.name });
  }

  return (
    <StepPage next="Proceed" onNext={goToTDRPassengerDtl}>
      <Card>
        <Fact name="From" value={booking.frmStationName} />
        <Fact name="To" value={booking.toStationName} />
        <Fact name="Date of Journey" value={formatDateStr(booking.journeyDate, 'DD-MMM-YYYY')} />
      </Card>
      <Card title="Details of the Passengers selected for cancellation">
        <Table
          columns={{ 'Passengers Name': 3, Age: 1 }}
          rows={psgnDtlList.map(({ passengerName, passengerAge }) => [passengerName, passengerAge])}
        />
      </Card>
      <Card>
        <ChoiceField
          label="Reason selected for filling TDR"
          placeholder="--   Select Reason   --"
          value={reason?.name}
          onPress={() => setPickerOpen(true)}
        />
        <TermsTick ticked={tncAccepted} onPress={() => setTncAccepted(!tncAccepted)} />
      </Card>
      <SearchablePicker
        withoutSearch
        title="Select Reason"
        visible={isPickerOpen}
        options={TDR_REASONS}
        selectedOption={reason?.code}
        onSelect={onSelectReason}
        onCancel={() => setPickerOpen(false)}
      />
    </StepPage>
  );
}
