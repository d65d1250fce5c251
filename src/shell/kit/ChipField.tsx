import { StyleSheet, View } from 'react-native';
import { Chip } from './Chip';
import { Labelled, type LabelProps } from './Field';
import type { Option } from './matchingOptions';

interface ChipFieldProps<Code extends string> extends LabelProps {
  options: readonly (Option & { code: Code })[];
  /** The code of the chosen one. */
  selected?: string;
  onSelect: (code: Code) => void;
}

/** A field for one of a few short words. */
export function ChipField<Code extends string>({
  options,
  selected,
  onSelect,
  ...label
}: ChipFieldProps<Code>) {
  return (
    <Labelled {...label}>
      <View accessibilityRole="radiogroup" accessibilityLabel={label.label} style={styles.chips}>
        {options.map(({ code, name }) => (
          <Chip
            oneOf
            key={code}
            label={name}
            chosen={code === selected}
            onPress={() => onSelect(code)}
          />
        ))}
      </View>
    </Labelled>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
