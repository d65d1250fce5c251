import {
  type DrawerContentComponentProps,
  DrawerItem,
  useDrawerStatus,
} from '@react-navigation/drawer';
import { CommonActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTapShield } from '../../common/TapShield';
import { triggerCustomGTMEvent } from '../core/analytics';
import { callCrmCallback } from '../core/services/crm';
import { awaitsOrder } from '../core/session';
import { Text, useMfTheme } from '../kit/base';
import { DrawerHeader } from './DrawerHeader';
import { drawerEntries } from './drawerEntries';
import { ExitDialog } from './ExitDialog';

/** The side menu: the client, the ways through the program, and the way out. */
export function DrawerMenu({ state, navigation }: DrawerContentComponentProps) {
  const { colors } = useMfTheme();
  const { bottom } = useSafeAreaInsets();
  const [isLeaving, setIsLeaving] = useState(false);
  const focused = state.routeNames[state.index];
  useTapShield(useDrawerStatus() === 'open');

  function open({ route, eventAction }: (typeof drawerEntries)[number]) {
    const params = route === 'Home' ? { screen: 'HomeScreen' } : undefined;
    // Who may look for an order finds the last ones, and not what he had chosen to see before.
    navigation.dispatch(CommonActions.navigate(route, params, { merge: !awaitsOrder() }));
    if (route === focused) return navigation.closeDrawer();
    triggerCustomGTMEvent(eventAction, undefined, 'MF_hamburger_menu_click');
  }

  function leave() {
    callCrmCallback();
    setIsLeaving(true);
  }

  const entry = (label: string, isFocused: boolean, onPress: () => void) => (
    <DrawerItem
      key={label}
      focused={isFocused}
      onPress={onPress}
      activeTintColor={colors.primary}
      activeBackgroundColor={colors.primaryOpaque0_1}
      style={{ borderRadius: 8, marginHorizontal: 4 }}
      label={({ color }) => (
        <Text variant="text16Regular" style={isFocused && { color }}>
          {label}
        </Text>
      )}
    />
  );

  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: bottom + 24 }}>
        <DrawerHeader navigation={navigation} />
        {drawerEntries.map(one => entry(one.label, one.route === focused, () => open(one)))}
        {entry('Go to Dashboard', false, leave)}
      </ScrollView>
      <ExitDialog isVisible={isLeaving} onStay={() => setIsLeaving(false)} />
    </>
  );
}
