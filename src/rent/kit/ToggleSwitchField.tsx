import { StyleSheet, Switch, View } from 'react-native';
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
    <View style={styles.place}>
      <Switch
        accessibilityLabel={label}
        value={isOnToggleSwitch}
        trackColor={{ true: rentColors.action, false: rentColors.line }}
        thumbColor="#fff"
        onValueChange={() => onToggle(!isOnToggleSwitch)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignItems: 'center', justifyContent: 'center' } });
