import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../shell/kit/Button';
import { text } from '../../shell/kit/look';
import { Sheet } from '../../shell/kit/Sheet';
import { Tick } from '../../shell/kit/Tick';
import { type SortKey, sortRows } from './trainSort';

interface SortTrainsModalProps {
  visible: boolean;
  onDone: () => void;
  onSortSelection: (key?: SortKey) => void;
}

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
      {sortRows.map(({ key, group, row }, index) => (
        <View key={key} style={styles.row}>
          {group !== sortRows[index - 1]?.group && <Text style={text.strong}>{group}</Text>}
          <Tick oneOf label={row} ticked={key === ticked} onPress={() => setTicked(key)} />
        </View>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({ row: { gap: 8 } });
