import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../shell/kit/Button';
import { colors, segmentColors, text } from '../../shell/kit/look';
import { Sheet } from '../../shell/kit/Sheet';
import { Tick } from '../../shell/kit/Tick';
import type { Option } from '../core/records';
import { classSections, type FilterCriteria, noFilter, toggled } from './trainFilter';

interface FilterTrainsModalProps {
  visible: boolean;
  originStations: Option[];
  destinationStations: Option[];
  filterCriteria: FilterCriteria;
  onDone: (criteria: FilterCriteria) => void;
  onClose: () => void;
}

/** Works on choices of its own until they are applied. */
export function FilterTrainsModal(props: FilterTrainsModalProps) {
  const { visible, filterCriteria } = props;
  const [criteria, setCriteria] = useState(filterCriteria);
  const stationSections = [
    { title: 'Origin Station(s)', list: 'selectedOrigins', stations: props.originStations },
    { title: 'Destination Station(s)', list: 'selectedDests', stations: props.destinationStations },
  ] as const;

  useEffect(() => {
    if (visible) setCriteria(filterCriteria);
  }, [visible, filterCriteria]);

  function toggle(list: keyof FilterCriteria, code: string) {
    setCriteria({ ...criteria, [list]: toggled(criteria[list], code) });
  }

  return (
    <Sheet
      title="FILTER TRAINS"
      visible={visible}
      onClose={props.onClose}
      action={
        <Pressable accessibilityRole="button" hitSlop={12} onPress={() => setCriteria(noFilter)}>
          <Text style={styles.reset}>Reset</Text>
        </Pressable>
      }
      footer={<Button title="Apply" onPress={() => props.onDone(criteria)} />}
    >
      {classSections.map(({ title, classes }) => (
        <View key={title} style={styles.section}>
          <Text style={text.strong}>{title}</Text>
          <View style={styles.classes}>
            {classes.map(({ code, name }) => (
              <ClassChoice
                key={code}
                name={name}
                chosen={criteria.selectedClasses.includes(code)}
                onPress={() => toggle('selectedClasses', code)}
              />
            ))}
          </View>
        </View>
      ))}
      {stationSections.map(({ title, list, stations }) => (
        <View key={title} style={styles.section}>
          <Text style={text.strong}>{title}</Text>
          {stations.map(({ code, name }) => (
            <Tick
              key={code}
              label={`${name} - ${code}`}
              ticked={criteria[list].includes(code)}
              onPress={() => toggle(list, code)}
            />
          ))}
        </View>
      ))}
    </Sheet>
  );
}

function ClassChoice(props: { name: string; chosen: boolean; onPress: () => void }) {
  const { secondary } = segmentColors();
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={props.chosen}
      style={[
        styles.choice,
        props.chosen && { backgroundColor: secondary, borderColor: secondary },
      ]}
      onPress={props.onPress}
    >
      <Text style={[text.body, props.chosen && styles.chosen]}>{props.name}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  classes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  choice: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: colors.line,
  },
  chosen: { color: '#fff', fontWeight: '600' },
  reset: { fontSize: 14, fontWeight: '700', color: '#fff' },
});
