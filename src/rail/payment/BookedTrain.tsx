import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { DashedLine, TextDivider } from '../../shell/kit/Lines';
import { colors, text } from '../../shell/kit/look';
import { RailData } from '../core/session';
import { statusShade } from '../kit/statusShade';
import { TrainSummary } from '../kit/TrainSummary';

/** The train of the booking in progress, and for whom it is booked. */
export function BookedTrain() {
  const { selectedTrain, searchForm, avlFeeDayList, passengerList } = RailData;
  const [current] = avlFeeDayList?.avlDayList ?? [];
  const facts = [
    ['Traveller(5+ Yrs)', passengerList.length],
    ['Class', searchForm.selectedClass],
    ['Quota', searchForm.quota],
  ] as const;
  return (
    <Card>
      {selectedTrain && (
        <TrainSummary
          train={selectedTrain}
          journeyDate={searchForm.selectedDate}
          from={searchForm.selectedfrmStName}
          to={searchForm.selectedtoStName}
        />
      )}
      {current && (
        <Text style={[styles.status, { backgroundColor: statusShade(current.availablityStatus) }]}>
          {current.availablityStatus}
        </Text>
      )}
      <TextDivider />
      <View style={styles.facts}>
        {facts.map(([label, value], index) => (
          <View key={label} style={styles.column}>
            {index > 0 && <DashedLine upright />}
            <View style={styles.fact}>
              <Fact stacked name={label} value={value} style={styles.centred} />
            </View>
          </View>
        ))}
      </View>
      <TextDivider />
      <Text style={text.label}>Berth/Coach numbers are assigned by Indian Railways</Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  status: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 6,
    overflow: 'hidden',
    color: colors.ink,
    fontSize: 12,
    fontWeight: '700',
  },
  facts: { flexDirection: 'row' },
  column: { flex: 1, flexDirection: 'row' },
  fact: { flex: 1, paddingHorizontal: 4 },
  centred: { textAlign: 'center' },
});
