import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** Between the properties that the customer rents and those that he owns. Any press changes the side. */
export function SideSwitch({
  textOne,
  textTwo,
  isTenant,
  disabled,
  onSelect,
}: {
  textOne: string;
  textTwo: string;
  isTenant: boolean;
  disabled?: boolean;
  onSelect: () => void;
}) {
  return (
    <SwitchBar
      texts={[textOne, textTwo]}
      chosen={isTenant ? 0 : 1}
      disabled={disabled}
      onPress={onSelect}
    />
  );
}

/** A bar of a few parts, of which one is chosen. */
export function SwitchBar({
  texts,
  chosen,
  disabled,
  onPress,
}: {
  texts: readonly string[];
  chosen: number;
  /** Only shows what is chosen. */
  disabled?: boolean;
  onPress: (part: number) => void;
}) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {texts.map((words, part) => {
        const isChosen = part === chosen;
        return (
          <Pressable
            key={words}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen, disabled }}
            aria-selected={isChosen}
            disabled={disabled}
            style={[styles.part, isChosen && styles.chosen]}
            onPress={() => onPress(part)}
          >
            <Text
              style={[
                styles.text,
                isChosen && styles.chosenText,
                disabled && !isChosen && styles.closed,
              ]}
            >
              {words}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: 25,
    borderWidth: 1,
    borderColor: rentColors.edge,
    backgroundColor: '#F7F9FB',
  },
  part: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  chosen: { backgroundColor: rentColors.action },
  text: { fontSize: 14, textAlign: 'center', color: colors.muted },
  chosenText: { fontWeight: '700', color: '#fff' },
  closed: { opacity: 0.5 },
});
