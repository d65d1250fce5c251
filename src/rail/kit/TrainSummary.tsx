import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '../../common/Icon';
import { DashedLine } from '../../shell/kit/Lines';
import { colors, segmentColors, text } from '../../shell/kit/look';
import { formatArrival, formatDepature, formatDuration } from '../core/journeyTimes';
import type { TrainEntry } from '../core/records';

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
        <Icon name="train" color={segmentColors().primary} />
        <Text style={[text.heading, styles.grow]}>{train.trainName}</Text>
        <Text style={text.label}>Train No: {train.trainNumber}</Text>
      </View>
      <View style={styles.row}>
        <Text style={[text.strong, styles.end]}>{from}</Text>
        <View style={styles.between}>
          <View style={styles.grow}>
            <DashedLine />
          </View>
          <Icon name="clock" size={16} color={colors.faint} />
          <View style={styles.grow}>
            <DashedLine />
          </View>
        </View>
        <Text style={[text.strong, styles.end, styles.right]}>{to}</Text>
      </View>
      <View style={styles.row}>
        <Text style={[text.label, styles.end]}>{formatDepature(journeyDate, departureTime)}</Text>
        <Text style={[text.label, styles.duration]}>{formatDuration(duration)}</Text>
        <Text style={[text.label, styles.end, styles.right]}>
          {formatArrival(journeyDate, departureTime, duration)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  end: { flex: 1 },
  right: { textAlign: 'right' },
  between: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  duration: { textAlign: 'center' },
});
