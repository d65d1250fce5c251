import { StyleSheet, View } from 'react-native';
import type { Option } from './matchingOptions';
import { Tick } from './Tick';

interface OptionListProps {
  options: readonly Option[];
  /** The code of the chosen one. */
  selected?: string;
  onSelect: (code: string, name: string) => void;
}

/** A few options of which one is chosen. For many, or where there is little room: `SearchablePicker`. */
export function OptionList({ options, selected, onSelect }: OptionListProps) {
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {options.map(({ code, name }) => (
        <Tick
          oneOf
          key={code}
          label={name}
          ticked={code === selected}
          onPress={() => onSelect(code, name)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 14 } });
