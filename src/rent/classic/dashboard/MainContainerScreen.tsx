import { type ComponentType, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IsShownContext } from '../../../common/navigation';
import type { RentScreenProps } from '../../core/routes';
import { useRentState } from '../../core/store';
import { tabScreens } from '../tabScreens';
import { type BarItem, BarPicture, barItems, WithBottomBar } from './bottomBar';

interface Tab extends BarItem {
  route: keyof typeof tabScreens;
}

function tabsOf(isTenant: boolean): Tab[] {
  return [
    { route: 'NewDashboard', ...barItems.dashboard },
    { route: 'Dashboard', ...barItems.dashboard },
    isTenant
      ? { route: 'TenantHome', ...barItems.tenant }
      : { route: 'LandlordHome', ...barItems.owner },
    { route: 'FavStatement', ...barItems.favourites },
    { route: 'Locker', ...barItems.locker },
  ];
}

/** The classic screens that stand by themselves, side by side. Each opens when it is first chosen. */
export function MainContainerScreen(props: RentScreenProps<'MainContainer'>) {
  const isTenant = useRentState(state => state.isTenant);
  const [shown, setShown] = useState(0);
  const [opened, setOpened] = useState([0]);
  const tabs = tabsOf(isTenant);

  function choose(index: number) {
    setShown(index);
    setOpened([...opened, index]);
  }

  const bar = tabs.map(({ route, title, icon }, index) => (
    <Pressable
      key={route}
      accessibilityRole="tab"
      accessibilityLabel={title}
      accessibilityState={{ selected: index === shown }}
      aria-selected={index === shown}
      style={styles.tab}
      onPress={() => choose(index)}
    >
      <BarPicture title={title} icon={icon} />
    </Pressable>
  ));

  return (
    <WithBottomBar bar={bar}>
      {tabs.map(({ route }, index) => {
        // They are opened with the navigation of this screen, and need no parameters.
        const Page = tabScreens[route] as ComponentType<object>;
        return (
          <View key={route} style={[styles.page, index !== shown && styles.away]}>
            <IsShownContext value={index === shown}>
              {opened.includes(index) && <Page {...props} />}
            </IsShownContext>
          </View>
        );
      })}
    </WithBottomBar>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  page: { flex: 1 },
  away: { display: 'none' },
});
