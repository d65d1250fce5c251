import { Pressable, StyleSheet, Switch, View } from 'react-native';
import { rentColors } from '../core/theme';

/** The screen holds the state and gets the new one with each tap. */
export function ToggleSwitchField({
  isOnToggleSwitch,
  onToggle,
  label,
}: {
  isOnToggleSwitch: boolean;
  onToggle: (isOn: boolean) => void;
  /** What a screen reader calls it. */
  label?: string;
}) {
  return (
    <Pressable
      accessibilityRole="switch"
      accessibilityLabel={label}
      accessibilityState={{ checked: isOnToggleSwitch }}
      aria-checked={isOnToggleSwitch}
      style={styles.place}
      onPress={() => onToggle(!isOnToggleSwitch)}
    >
      {/* The system's own switch is too small for a thumb, so it only shows the state. */}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.shown}>
        <Switch
          value={isOnToggleSwitch}
          trackColor={{ true: rentColors.action, false: '#c5ccd6' }}
          thumbColor="#fff"
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 64,
    minHeight: 44,
  },
  shown: { pointerEvents: 'none' },
});
