import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button, LinkButton } from '../../shell/kit/Button';
import { Chip } from '../../shell/kit/Chip';
import { text } from '../../shell/kit/look';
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
      action={<LinkButton title="Reset" onPress={() => setCriteria(noFilter)} />}
      footer={<Button title="Apply" onPress={() => props.onDone(criteria)} />}
    >
      {classSections.map(({ title, classes }) => (
        <View key={title} style={styles.section}>
          <Text style={text.strong}>{title}</Text>
          <View style={styles.classes}>
            {classes.map(({ code, name }) => (
              <Chip
                key={code}
                label={name}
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

const styles = StyleSheet.create({
  section: { gap: 14 },
  classes: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
