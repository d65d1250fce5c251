import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { trackEvent } from '../core/analytics';
import { mainBridge } from '../core/hostBridge';
import { type RouteName, useOpenRoute } from '../core/navigation/routes';
import { useStores } from '../core/stores/StoreContext';
import { type BackPress, backEvent } from './backEvent';
import { palette } from './theme';

interface BackNavProps extends Omit<BackPress, 'hasBudget'> {
  /** The route that opens; "Harlune" is the host app itself. */
  url: RouteName | 'Harlune';
  style?: StyleProp<ViewStyle>;
}

/** The half pill at the left edge that leads back. */
export const BackNav = observer(function BackNav({ url, style, ...origin }: BackNavProps) {
  const { curatedStore, BudgetStore } = useStores();
  const openRoute = useOpenRoute();

  function press() {
    const event = backEvent({ ...origin, hasBudget: BudgetStore.hasBudget });
    if (event) {
      const withSegment = event.EventLabel !== undefined;
      trackEvent('custom_event', event, curatedStore.userData, { withSegment });
    }
    if (origin.fromWhere === 'dashboard') mainBridge()?.stopSdk();
    if (url !== 'Harlune') openRoute(url as 'dashboard');
  }

  return <BackPill style={style} onPress={press} />;
});

interface BackPillProps {
  /** The colour of its arrow. */
  ink?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The same for a screen that leads back in its own way. */
export function BackPill({ ink = palette.white, style, onPress }: BackPillProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      style={[styles.touch, style]}
      onPress={onPress}
    >
      <View style={styles.pill}>
        <Gradient
          from={`${palette.lightOrange}59`}
          to={`${palette.lightOrange}00`}
          end={[0.5, 0]}
        />
        <Arrow style={{ borderColor: ink }} />
      </View>
    </TouchableOpacity>
  );
}

/** The way out of the program, at the top left. Place it last, so that it lies over the rest. */
export function LeaveProgram() {
  const leave = () => mainBridge()?.stopSdk();
  return <BackPill ink={palette.orange} style={styles.leave} onPress={leave} />;
}

/** A chevron that points left; the caller's style may turn and colour it. */
export function Arrow({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.chevron, style]} />;
}

/** A chevron that points right, after words that lead on. */
export function Chevron({ ink = palette.darkRed, size = 6 }: { ink?: string; size?: number }) {
  const box = { width: size, height: size, borderColor: ink };
  return <Arrow style={[styles.onward, box]} />;
}

const styles = StyleSheet.create({
  leave: { position: 'absolute', top: 14, left: 0 },
  touch: { width: 46, height: 44, justifyContent: 'center' },
  pill: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopRightRadius: 17,
    borderBottomRightRadius: 17,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: palette.lightOrange,
  },
  chevron: {
    width: 7,
    height: 7,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
  // Turned, its tip reaches beyond it.
  onward: { marginRight: 2, transform: [{ rotate: '225deg' }] },
});
