import { StyleSheet, type TextStyle, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { Text } from '../../common/Text';
import { DashedLine } from '../../shell/kit/Lines';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { formatArrival, formatDepature, formatDuration } from '../core/journeyTimes';
import type { TrainEntry } from '../core/records';
import { StationName, shareOf } from './StationName';

interface TrainSummaryProps {
  train: TrainEntry;
  /** "DD-MM-YYYY" */
  journeyDate: string;
  /** What the two ends of the journey are called: codes or names. */
  from: string;
  to: string;
}

/** Which train it is, and when it leaves and arrives. */
export function TrainSummary({ train, journeyDate, from, to }: TrainSummaryProps) {
  const { departureTime, duration } = train;
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <Icon name="train" color={useKitColors().primary} />
        <View style={styles.names}>
          <Text style={[text.heading, styles.name]}>{train.trainName}</Text>
          <Text style={text.label}>Train No: {train.trainNumber}</Text>
        </View>
      </View>
      <View style={styles.row}>
        <View style={{ flex: shareOf(from) }}>
          <StationName name={from} />
        </View>
        <View style={styles.between}>
          <View style={styles.grow}>
            <DashedLine />
          </View>
          <Icon name="clock" size={16} color={colors.faint} />
          <View style={styles.grow}>
            <DashedLine />
          </View>
        </View>
        <View style={{ flex: shareOf(to) }}>
          <StationName name={to} style={styles.right} />
        </View>
      </View>
      <View style={styles.row}>
        <Moment at={formatDepature(journeyDate, departureTime)} />
        <Text style={[text.label, styles.duration]}>{formatDuration(duration)}</Text>
        <Moment at={formatArrival(journeyDate, departureTime, duration)} style={styles.right} />
      </View>
    </View>
  );
}

/** "16:55, Wed, 03-Jul": customers choose by the time. */
function Moment({ at, style }: { at: string; style?: TextStyle }) {
  return (
    <Text style={[text.label, styles.end, style]}>
      <Text style={text.strong}>{at.slice(0, 5)}</Text>
      {at.slice(5)}
    </Text>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** The number stands beside the name where there is room. */
  names: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    columnGap: 8,
  },
  name: { flexShrink: 1 },
  grow: { flex: 1 },
  end: { flex: 1 },
  right: { textAlign: 'right' },
  between: { width: 64, flexDirection: 'row', alignItems: 'center', gap: 6 },
  duration: { textAlign: 'center' },
});
