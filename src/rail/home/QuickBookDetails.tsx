import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Page } from '../../shell/kit/Page';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { BookingHeader } from '../kit/BookingCard';
import { Table } from '../kit/Table';
import { useRailDialogs } from '../kit/useRailDialogs';
import { searchTrains } from '../search/trainSearch';
import { searchLike } from './pastSearch';

/** One past booking and its travellers, to be searched again for today. */
export function QuickBookDetails({ navigation, route }: RailScreenProps<'QuickBookDetails'>) {
  const { booking, passengers } = route.params;
  const dialogs = useRailDialogs();

  async function goToTrainList() {
    RailData.searchForm = searchLike(booking);
    const found = await searchTrains(dialogs, RailData.searchForm);
    if (found) navigation.navigate('TrainList', { ...found, quickBookPsgnDtlList: passengers });
  }

  return (
    <Page
      title="Quick Booking"
      onBack={navigation.goBack}
      footer={
        <>
          <Button look="plain" title="Back" onPress={navigation.goBack} />
          <Button title="Quick Book" onPress={goToTrainList} />
        </>
      }
    >
      <BookingHeader booking={booking} />
      <Card title="Passenger List">
        <Table
          columns={{ Sno: 1, Name: 2.4, Age: 1, Gender: 1.7, Berth: 1.4 }}
          rows={passengers.map(passenger => [
            `#${passenger.passengerSerialNumber}`,
            passenger.passengerName,
            passenger.passengerAge,
            passenger.passengerGender,
            passenger.passengerBerthChoice,
          ])}
        />
      </Card>
    </Page>
  );
}
