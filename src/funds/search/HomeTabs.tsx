import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onDemand } from '../../common/onDemand';
import { CoinIcon, HomeIcon, InvestMoreIcon, ReportsIcon } from '../kit/icons';
import { screenToCome } from '../navigation/ScreenToCome';
import { FundDashboardScreen } from './FundDashboardScreen';
import type { TabRoutes } from './routes';

interface Tab {
  name: keyof TabRoutes;
  label: string;
  Icon: ComponentType<{ focused: boolean }>;
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own props
  screen: ComponentType<any>;
}

const tabs: Tab[] = [
  { name: 'HomeScreen', label: 'Home', Icon: HomeIcon, screen: FundDashboardScreen },
  {
    name: 'MyMF',
    label: 'My MF',
    Icon: CoinIcon,
    screen: onDemand(async () => (await import('./holdings/MyMFScreen')).MyMFScreen),
  },
  { name: 'Reports', label: 'Reports', Icon: ReportsIcon, screen: screenToCome('Reports') },
  {
    name: 'PopularInvestment',
    label: 'Invest More',
    Icon: () => <InvestMoreIcon />,
    screen: onDemand(
      async () => (await import('./popular/PopularInvestmentScreen')).PopularInvestmentScreen,
    ),
  },
];

const Tabs = createBottomTabNavigator<TabRoutes>();

const BAR_HEIGHT = 64;

/** The tabs of the program's home. */
export function HomeTabs() {
  const { bottom } = useSafeAreaInsets();
  const tabBarStyle = { height: BAR_HEIGHT + bottom };
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false, tabBarShowLabel: false, tabBarStyle }}>
      {tabs.map(({ name, label, Icon, screen }) => (
        <Tabs.Screen
          key={name}
          name={name}
          component={screen}
          options={{
            tabBarIcon: ({ focused }) => <Icon focused={focused} />,
            tabBarAccessibilityLabel: label,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
