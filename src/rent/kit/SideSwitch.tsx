import { Pressable, StyleSheet, Text, View } from 'react-native';
import { colors } from '../../shell/kit/look';
import { rentColors } from '../core/theme';

/** Between the properties that the customer rents and those that he owns. Any press changes the side. */
export function SideSwitch({
  textOne,
  textTwo,
  isTenant,
  onSelect,
}: {
  textOne: string;
  textTwo: string;
  isTenant: boolean;
  onSelect: () => void;
}) {
  return <HalfSwitch texts={[textOne, textTwo]} chosen={isTenant ? 0 : 1} onPress={onSelect} />;
}

/** A bar of two halves, of which one is chosen. */
export function HalfSwitch({
  texts,
  chosen,
  onPress,
}: {
  texts: [string, string];
  chosen: 0 | 1;
  onPress: (half: 0 | 1) => void;
}) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {([0, 1] as const).map(half => {
        const isChosen = half === chosen;
        return (
          <Pressable
            key={half}
            accessibilityRole="tab"
            accessibilityState={{ selected: isChosen }}
            aria-selected={isChosen}
            style={[styles.half, isChosen && styles.chosen]}
            onPress={() => onPress(half)}
          >
            <Text style={[styles.text, isChosen && styles.chosenText]}>{texts[half]}</Text>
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
  half: {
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
});
