import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { OptionList } from '../../shell/kit/OptionList';
import { Sheet } from '../../shell/kit/Sheet';
import { type SortKey, sortRows } from './trainSort';

interface SortTrainsModalProps {
  visible: boolean;
  onDone: () => void;
  onSortSelection: (key?: SortKey) => void;
}

const groups = [...new Set(sortRows.map(({ group }) => group))];

export function SortTrainsModal({ visible, onDone, onSortSelection }: SortTrainsModalProps) {
  const [ticked, setTicked] = useState<SortKey>();

  /** Every opening begins without a tick. */
  function finish(then: () => void) {
    setTicked(undefined);
    then();
  }

  return (
    <Sheet
      title="SORT TRAINS"
      visible={visible}
      onClose={() => finish(onDone)}
      footer={<Button title="OK" onPress={() => finish(() => onSortSelection(ticked))} />}
    >
      {groups.map(group => (
        <View key={group} style={styles.group}>
          <Text style={text.strong}>{group}</Text>
          <OptionList
            options={sortRows
              .filter(row => row.group === group)
              .map(({ key, row }) => ({ code: key, name: row }))}
            selected={ticked}
            onSelect={key => setTicked(key as SortKey)}
          />
        </View>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ group: { gap: 8 } });
