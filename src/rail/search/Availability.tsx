import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button, LinkButton } from '../../shell/kit/Button';
import { CollapsiblePanel } from '../../shell/kit/CollapsiblePanel';
import { colors, text } from '../../shell/kit/look';
import { isBookable } from '../core/availability';
import { formatAvailablityDate, formatDateStr } from '../core/journeyTimes';
import type { DayAvailability } from '../core/records';
import { statusShade } from '../kit/statusShade';

interface AvailabilityProps {
  /** The searched day, then those after it. */
  days: DayAvailability[];
  /** Only the searched day is shown. */
  collapsed: boolean;
  onCollapse: (collapsed: boolean) => void;
  onBook: (day: DayAvailability) => void;
}

/** Whether there is room on the searched day, and on the next ones for who asks. */
export function Availability({ days, collapsed, onCollapse, onBook }: AvailabilityProps) {
  const [current] = days;
  return (
    <View>
      {collapsed && (
        <LinkButton title="Check future availability" onPress={() => onCollapse(false)} />
      )}
      <CollapsiblePanel collapsed={collapsed}>
        <View style={styles.row}>
          <Text style={[text.strong, styles.date]}>Date</Text>
          <Text style={[text.strong, styles.cell]}>Availability</Text>
          <Button
            small
            look="plain"
            title="Hide"
            style={styles.button}
            onPress={() => onCollapse(true)}
          />
        </View>
        {days.map((day, index) => (
          <View key={day.availablityDate} style={[styles.row, index % 2 === 0 && styles.shaded]}>
            <Text style={[text.body, styles.date]}>
              {formatDateStr(day.availablityDate, 'DD\u2011MM\u2011YYYY')}
            </Text>
            <Text style={[text.body, styles.cell]}>{day.availablityStatus}</Text>
            <BookButton day={day} onBook={onBook} />
          </View>
        ))}
      </CollapsiblePanel>
      {current && (
        <View style={[styles.current, { backgroundColor: statusShade(current.availablityStatus) }]}>
          <View style={styles.cell}>
            <Text style={text.label}>CURRENT </Text>
            <Text style={text.strong}>{current.availablityStatus}</Text>
          </View>
          <BookButton day={current} onBook={onBook} />
        </View>
      )}
    </View>
  );
}

function BookButton({
  day,
  onBook,
}: {
  day: DayAvailability;
  onBook: AvailabilityProps['onBook'];
}) {
  return (
    <Button
      small
      title="BOOK"
      name={`BOOK ${formatAvailablityDate(day.availablityDate)}`}
      disabled={!isBookable(day)}
      style={styles.button}
      onPress={() => onBook(day)}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8 },
  shaded: { backgroundColor: colors.shade },
  // Wide enough for a day in one line, also in large text on a small phone.
  date: { flex: 1 },
  cell: { flex: 1.1 },
  // One width for all, so that the columns stand under their heads.
  button: { minWidth: 76 },
  current: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
  },
});
