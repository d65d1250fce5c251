import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon, type IconName } from '../../common/Icon';
import { addDays, dayOf } from '../../common/kolkata';
import { LinkButton } from '../../shell/kit/Button';
import { Card } from '../../shell/kit/Card';
import { colors, segmentColors, text } from '../../shell/kit/look';
import { formatDateStr } from '../core/journeyTimes';
import { TrainSearchChoices } from './TrainSearchChoices';
import type { TrainSearch } from './useTrainSearch';

/** Where from, where to, when and in which quota. The button that searches is the child. */
export function TrainSearchForm({
  search,
  children,
}: {
  search: TrainSearch;
  children: ReactNode;
}) {
  const { form, open, chooseDay } = search;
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
          style={[styles.swap, { borderColor: segmentColors().primary }]}
          onPress={search.swapStations}
        >
          <Icon name="swap" size={20} color={segmentColors().primary} />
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
      {children}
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
      style={[styles.station, atEnd && styles.stationAtEnd]}
      onPress={onPress}
    >
      <Text style={[text.label, side]}>{label}</Text>
      <Text
        numberOfLines={2}
        style={[
          styles.stationName,
          name.length > longName && styles.longName,
          !code && styles.unchosen,
          side,
        ]}
      >
        {name}
      </Text>
      <Text style={[text.label, side]}>{code}</Text>
    </Pressable>
  );
}

function Value(props: { icon: IconName; label: string; value: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${props.label} ${props.value}`}
      style={styles.value}
      onPress={props.onPress}
    >
      <Icon name={props.icon} color={segmentColors().primary} />
      <View style={styles.shrink}>
        <Text style={text.label}>{props.label}</Text>
        <Text style={text.strong}>{props.value}</Text>
      </View>
    </Pressable>
  );
}

/** Names with more letters are written smaller, so that none is cut or broken within a word. */
const longName = 16;

const styles = StyleSheet.create({
  form: { gap: 12 },
  stations: { flexDirection: 'row', gap: 8 },
  station: { flex: 1, gap: 4 },
  stationAtEnd: { alignItems: 'flex-end' },
  atEnd: { textAlign: 'right' },
  stationName: { fontSize: 17, fontWeight: '700', color: colors.ink },
  longName: { fontSize: 13 },
  unchosen: { color: colors.faint },
  swap: {
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  shrink: { flexShrink: 1, gap: 2 },
  bar: { color: colors.line },
});
