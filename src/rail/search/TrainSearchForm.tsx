import { Pressable, StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { addDays, dayOf } from '../../common/kolkata';
import { Text } from '../../common/Text';
import { LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { Fact } from '../../shell/kit/Fact';
import { colors, text, useKitColors } from '../../shell/kit/look';
import { formatDateStr } from '../core/journeyTimes';
import { StationName, shareOf } from '../kit/StationName';
import { TrainSearchChoices } from './TrainSearchChoices';
import type { TrainSearch } from './useTrainSearch';

/** Where from, where to, when and in which quota. */
export function TrainSearchForm({ search }: { search: TrainSearch }) {
  const { form, open, chooseDay } = search;
  const { primary } = useKitColors();
  return (
    <View style={styles.form}>
      <Card style={styles.stations}>
        <Station
          label="From"
          name={form.frmStName}
          code={form.frmStCode}
          onPress={() => open('fromStation')}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Swap stations"
          style={[styles.swap, { borderColor: primary }]}
          onPress={search.swapStations}
        >
          <Icon name="swap" size={20} color={primary} />
        </Pressable>
        <Station
          atEnd
          label="To"
          name={form.toStName}
          code={form.toStCode}
          onPress={() => open('toStation')}
        />
      </Card>
      <Card style={styles.row}>
        <Value
          icon="calendar"
          label="Depart On"
          value={formatDateStr(form.jDate, 'ddd, DD MMM, YYYY')}
          onPress={() => open('day')}
        />
        <LinkButton title="Today " onPress={() => chooseDay(dayOf())} />
        <Text style={styles.bar}>|</Text>
        <LinkButton title="Tomorrow" onPress={() => chooseDay(addDays(dayOf(), 1))} />
      </Card>
      <Card style={styles.row}>
        <Value icon="ticket" label="Quota" value={form.qName} onPress={() => open('quota')} />
        <Icon name="chevronDown" size={18} color={colors.faint} />
      </Card>
      <TrainSearchChoices search={search} />
    </View>
  );
}

interface StationProps {
  label: string;
  name: string;
  code: string;
  atEnd?: boolean;
  onPress: () => void;
}

function Station({ label, name, code, atEnd, onPress }: StationProps) {
  const side = atEnd && styles.atEnd;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label} station ${code && name}`.trim()}
      hitSlop={8}
      style={[styles.station, { flex: shareOf(name) }]}
      onPress={onPress}
    >
      <Text style={[text.label, side]}>{label}</Text>
      <StationName name={name} size={17} style={[!code && styles.unchosen, side]} />
      <Text style={[text.label, side]}>{code}</Text>
    </Pressable>
  );
}

function Value(props: { icon: IconName; label: string; value: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${props.label} ${props.value}`}
      hitSlop={8}
      style={styles.value}
      onPress={props.onPress}
    >
      <Icon name={props.icon} color={useKitColors().primary} />
      <View style={styles.shrink}>
        <Fact stacked name={props.label} value={props.value} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  stations: { flexDirection: 'row', gap: 8 },
  station: { gap: 4 },
  atEnd: { textAlign: 'right' },
  unchosen: { color: colors.faint },
  swap: {
    alignSelf: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  // Beside large text too little would be left for the day: what stands there wraps.
  value: { flex: 1, minWidth: 110, flexDirection: 'row', alignItems: 'center', gap: 12 },
  shrink: { flexShrink: 1 },
  bar: { color: colors.line },
});
