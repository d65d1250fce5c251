import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '../../common/Icon';
import { panelRules } from '../core/panels';
import type { CabNavigation } from '../core/routes';
import { useCabDispatch, useCabState } from '../core/store';
import { choosePickupHere } from '../places/choosing';

/** Makes the place where the phone is now the pickup. */
export function CenterMapButton() {
  const navigation = useNavigation<CabNavigation>();
  const dispatch = useCabDispatch();
  const isLocated = useCabState(state => state.currentLocation !== undefined);
  const panel = useCabState(state => state.activeModalName);
  const insets = useSafeAreaInsets();
  const use = panelRules[panel].centreButton;
  const disabled = use === 'disabled';

  if (use === 'hidden' || !isLocated) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Pick me up where I am"
      accessibilityState={{ disabled }}
      disabled={disabled}
      hitSlop={3}
      style={({ pressed }) => [
        styles.button,
        // Without a panel the map reaches down to the foot of the phone.
        panel === 'NONE' && { bottom: 40 + insets.bottom },
        pressed && styles.pressed,
      ]}
      onPress={() => dispatch(choosePickupHere(navigation))}
    >
      <Icon name="locate" size={25} color={disabled ? '#d9d9d9' : '#000000'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 20,
    bottom: 40,
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 8px rgba(31, 39, 51, 0.3)',
  },
  pressed: { opacity: 0.8 },
});
