import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { text } from '../../shell/kit/look';
import { Sheet } from '../../shell/kit/Sheet';

const explanations: Record<string, string> = {
  WL: 'Waiting List. A status of WL followed by a number means that the ticket waits: it is confirmed only if earlier bookers of the same journey cancel.',
  GNWL: 'General Waiting List. It is given for journeys that begin at or near the station where the train sets out. It is the commonest list and has the best chances of confirmation.',
  RLWL: 'Remote Location Waiting List. It is given for journeys from intermediate stations and has a priority of its own. Its charts are prepared two to three hours before departure, and its chances are lower.',
  PQWL: 'Pooled Quota Waiting List. Several small stations share one pooled quota for the whole run: from the origin to a station short of the terminus, from an intermediate station to the terminus, or between two intermediate stations.',
  RLGN: 'Remote Location General Waiting List. This is what an RLWL booking is called after the ticket was booked.',
  RSWL: 'Roadside Station Waiting List. It is given for journeys booked at the originating station up to a roadside station. Its chances are very low.',
  RQWL: 'Request Waiting List. It is given for a journey between two intermediate stations that no general, remote-location or pooled quota covers.',
  TQWL: 'Tatkal Waiting List. It is confirmed directly, without passing through RAC. When the chart is made the general list is preferred, so its chances are lower.',
  RAC: 'Reservation Against Cancellation. The ticket is most likely confirmed, with a berth, by the time the chart is prepared.',
  CNF: 'Confirmed. You have a full berth for the journey.',
  NOSB: 'No Seat for Berth. It means travel without a seat ("NOSB, 0"). A child of 5 to 11 years gets a seat only at the full adult fare; otherwise the ticket shows NOSB instead of CNF.',
};

export function BerthStatusHelp({ visible, onDone }: { visible: boolean; onDone: () => void }) {
  return (
    <Sheet title="About Berth Status" visible={visible} onClose={onDone}>
      {Object.entries(explanations).map(([code, explanation]) => (
        <View key={code} style={styles.entry}>
          <Text style={text.strong}>What is {code}?</Text>
          <Text style={text.muted}>{explanation}</Text>
        </View>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ entry: { gap: 4, paddingBottom: 8 } });
