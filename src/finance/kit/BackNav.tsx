import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Gradient } from '../../common/Gradient';
import { trackEvent } from '../core/analytics';
import { mainBridge } from '../core/hostBridge';
import { openRoute, type PlentoraRoutes, type RouteName } from '../core/navigation/routes';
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
  const navigation = useNavigation<StackNavigationProp<PlentoraRoutes>>();

  function press() {
    const hasBudget = BudgetStore.budget.isBudgetCreated === true;
    const event = backEvent({ ...origin, hasBudget });
    if (event) {
      const withSegment = event.EventLabel !== undefined;
      trackEvent('custom_event', event, curatedStore.userData, { withSegment });
    }
    if (origin.fromWhere === 'dashboard') mainBridge()?.stopSdk();
    if (url !== 'Harlune') openRoute(navigation, url as 'dashboard');
  }

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="Back"
      style={[styles.pill, style]}
      onPress={press}
    >
      <Gradient from={`${palette.lightOrange}59`} to={`${palette.lightOrange}00`} end={[0.5, 0]} />
      <Arrow style={styles.arrow} />
    </TouchableOpacity>
  );
});

/** A chevron that points left; the caller's style may turn and colour it. */
export function Arrow({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.chevron, style]} />;
}

const styles = StyleSheet.create({
  pill: {
    width: 46,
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
  arrow: { borderColor: palette.white },
  chevron: {
    width: 7,
    height: 7,
    borderLeftWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
