import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { TextDivider } from '../../shell/kit/Lines';
import { text } from '../../shell/kit/look';
import { Page } from '../../shell/kit/Page';
import type { RailScreenProps } from '../core/routes';
import { RailData } from '../core/session';
import { JourneyCard } from '../kit/JourneyCard';
import { useRailDialogs } from '../kit/useRailDialogs';
import { searchTrains } from '../search/trainSearch';
import { searchLike } from './pastSearch';
import { journeyOf } from './QuickBook';

/** The columns with their shares of the width. */
const columns = { Sno: 1, Name: 2.4, Age: 1, Gender: 1.7, Berth: 1.4 };
const heads = Object.keys(columns);
const shares = Object.values(columns);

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
      <JourneyCard
        journey={journeyOf(booking)}
        travellers={booking.noOfPassengers}
        pnr={booking.pnrNo}
        status={booking.ticketStatus}
      >
        <TextDivider />
        <Text style={text.body}>
          Booking ID : <Text style={text.strong}>{booking.bookingId}</Text>
        </Text>
      </JourneyCard>
      <Card title="Passenger List">
        <Row cells={heads} look={text.label} />
        <TextDivider />
        {passengers.map(passenger => (
          <Row
            key={passenger.passengerSerialNumber}
            look={text.body}
            cells={[
              `#${passenger.passengerSerialNumber}`,
              passenger.passengerName,
              passenger.passengerAge,
              passenger.passengerGender,
              passenger.passengerBerthChoice,
            ]}
          />
        ))}
      </Card>
    </Page>
  );
}

function Row(props: { cells: string[]; look: object }) {
  return (
    <View style={styles.row}>
      {props.cells.map((cell, index) => (
        <Text key={heads[index]} style={[props.look, { flex: shares[index] }]}>
          {cell}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 6 } });
