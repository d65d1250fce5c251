import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type Route, TabBar, TabView } from 'react-native-tab-view';
import { usePageWidth } from '../../common/pageSides';
import { Text } from '../../common/Text';
import { rentColors } from '../core/theme';

export interface RentTab extends Route {
  title: string;
  /** A second line of the label. */
  title1?: string;
}

/**
 * Tabs that change with a tap or a swipe, each drawn when the customer first comes to it. They are read once,
 * when the view is made.
 */
export function RentTabView({
  routes,
  scenes,
  onChange,
}: {
  routes: RentTab[];
  scenes: Record<string, ReactNode>;
  /** Hears of the place of the tab that the customer comes to. */
  onChange?: (index: number) => void;
}) {
  const width = usePageWidth();
  const [tabs] = useState(routes);
  const [index, setIndex] = useState(0);
  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      initialLayout={{ width }}
      renderScene={({ route }) => scenes[route.key]}
      onIndexChange={next => {
        setIndex(next);
        onChange?.(next);
      }}
      lazy
      renderTabBar={props => (
        <TabBar
          {...props}
          style={styles.bar}
          indicatorStyle={styles.indicator}
          pressColor="rgba(231, 120, 23, 0.12)"
          tabStyle={styles.tab}
        />
      )}
      commonOptions={{ label: TabLabel }}
    />
  );
}

function TabLabel({ route, focused }: { route: RentTab; focused: boolean }) {
  return (
    <Text style={[styles.label, focused && styles.current]}>
      {route.title1 ? `${route.title}\n${route.title1}` : route.title}
    </Text>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: '#fff',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: rentColors.line,
    elevation: 0,
    shadowOpacity: 0,
  },
  indicator: { height: 3, backgroundColor: rentColors.brand },
  tab: { minHeight: 52, paddingHorizontal: 4 },
  label: { textAlign: 'center', fontSize: 15, color: '#053c6d' },
  current: { color: '#ae2b30' },
});
