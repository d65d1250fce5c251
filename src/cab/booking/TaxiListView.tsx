import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../common/Text';
import { colors, text } from '../../shell/kit/look';
import { ThreeBounceSpinner } from '../../shell/kit/ThreeBounceSpinner';
import type { Category } from '../core/records';
import { change, useCabDispatch, useCabState } from '../core/store';
import { CategoryPicture } from '../kit/CategoryPicture';
import { cabColors } from '../kit/look';

/** The cabs side by side, each with the time until it comes. */
export function TaxiListView({ cabs }: { cabs: Category[] }) {
  const dispatch = useCabDispatch();
  const chosen = useCabState(state => state.category?.id);

  return (
    <ScrollView
      horizontal
      accessibilityRole="radiogroup"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {cabs.map(cab => (
        <CabTile
          key={cab.id}
          cab={cab}
          selected={cab.id === chosen}
          onPress={() => dispatch(change({ category: cab }))}
        />
      ))}
    </ScrollView>
  );
}

interface CabTileProps {
  cab: Category;
  selected: boolean;
  onPress: () => void;
}

function CabTile({ cab, selected, onPress }: CabTileProps) {
  const time = arrivalTime(cab);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={time ? `${cab.display_name}, ${time}` : cab.display_name}
      accessibilityState={{ checked: selected }}
      aria-checked={selected}
      style={[styles.tile, selected && styles.selected]}
      onPress={onPress}
    >
      {time ? (
        <Text style={[text.label, selected && styles.selectedTime]}>{time}</Text>
      ) : (
        <View style={styles.unknown}>
          <ThreeBounceSpinner small />
        </View>
      )}
      <CategoryPicture category={cab.id} selected={selected} />
      <Text style={[styles.name, selected && styles.selectedName]}>{cab.display_name}</Text>
    </Pressable>
  );
}

const timeShortForms: Record<string, string> = { minute: 'min', second: 'sec', hour: 'hour' };

/** "4 min"; nothing while the operator doesn't know. */
function arrivalTime({ eta, time_unit }: Category): string | undefined {
  return eta < 0 ? undefined : `${eta} ${timeShortForms[time_unit] ?? ''}`;
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: 12, paddingTop: 14, paddingBottom: 10 },
  tile: {
    // Narrow enough that a phone cuts the fifth: its customer sees that there are more.
    minWidth: 74,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderWidth: 1.5,
    borderRadius: 12,
    borderColor: 'transparent',
  },
  selected: { borderColor: cabColors.primary, backgroundColor: '#fbf1f0' },
  unknown: { height: 15, justifyContent: 'center' },
  name: { fontSize: 13, color: colors.ink },
  selectedTime: { color: colors.ink },
  selectedName: { fontWeight: '700' },
});
