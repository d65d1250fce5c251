import { BottomTabBarHeightContext, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType, ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onDemand } from '../../common/onDemand';
import { pageLayout, TappablePage } from '../../common/TappablePage';
import { triggerScreenGTMEvent } from '../core/analytics';
import { type CrmScreen, crmPriority } from '../core/crmPriority';
import { fetchPortfolio } from '../core/services/portfolio';
import { awaitsOrder } from '../core/session';
import { updateCrmScreens } from '../core/store/actions';
import { store } from '../core/store/store';
import { CoinIcon, HomeIcon, InvestMoreIcon, ReportsIcon } from '../kit/icons';
import { portfolioDrawerScreens } from '../portfolio/screens';
import { FundDashboardScreen } from './dashboard/FundDashboardScreen';
import type { TabRoutes } from './routes';

interface Tab {
  name: keyof TabRoutes;
  label: string;
  /** How analytics names a press on it. */
  eventAction: string;
  /** A press on it is a step towards an order. */
  step?: CrmScreen;
  Icon: ComponentType<{ focused: boolean }>;
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own props
  screen: ComponentType<any>;
  /** Its page takes the place of the tabs, too. */
  hidesTabs?: boolean;
}

const tabs: Tab[] = [
  {
    name: 'HomeScreen',
    label: 'Home',
    eventAction: 'home_tile',
    Icon: HomeIcon,
    screen: FundDashboardScreen,
  },
  {
    name: 'MyMF',
    label: 'My MF',
    eventAction: 'my_MF_tile',
    Icon: CoinIcon,
    screen: onDemand(() => import('./holdings/MyMFScreen'), 'MyMFScreen'),
  },
  {
    name: 'Reports',
    label: 'Reports',
    eventAction: 'reports_tile',
    Icon: ReportsIcon,
    screen: portfolioDrawerScreens.ReportsScreen,
  },
  {
    name: 'PopularInvestment',
    label: 'Invest More',
    eventAction: 'invest_more_tile',
    step: crmPriority.InvestMoreButton,
    Icon: () => <InvestMoreIcon />,
    screen: onDemand(() => import('./popular/PopularInvestmentScreen'), 'PopularInvestmentScreen'),
    hidesTabs: true,
  },
];

const Tabs = createBottomTabNavigator<TabRoutes>();

/** Holds the disc of "Invest More": what stands out of the bar would lie on the page. */
const BAR_HEIGHT = 74;

/** The tabs of the program's home. */
export function HomeTabs() {
  const { bottom } = useSafeAreaInsets();
  // The page around keeps clear of both sides.
  const bar = { height: BAR_HEIGHT + bottom, paddingHorizontal: 0 };
  return (
    <Tabs.Navigator
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        // On a turned phone or a tablet the icons, which draw their labels themselves, would stand lower.
        tabBarLabelPosition: 'below-icon',
      }}
      screenLayout={pageLayout}
    >
      {tabs.map(tab => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          component={tab.screen}
          listeners={({ navigation }) => ({
            tabPress: () => !navigation.isFocused() && reportPress(tab),
            focus: () => awaitsOrder() && fetchPortfolio(),
          })}
          layout={tab.hidesTabs ? WithoutTabs : undefined}
          options={{
            tabBarIcon: ({ focused }) => <tab.Icon focused={focused} />,
            tabBarAccessibilityLabel: tab.label,
            tabBarStyle: tab.hidesTabs ? { display: 'none' } : bar,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

/** Its page keeps clear of the home indicator by itself. */
const WithoutTabs = ({ children }: { children: ReactNode }) => (
  <BottomTabBarHeightContext value={undefined}>
    <TappablePage>{children}</TappablePage>
  </BottomTabBarHeightContext>
);

function reportPress({ eventAction, step }: Tab) {
  triggerScreenGTMEvent('MF_dashboard', { eventAction });
  if (step) store.dispatch(updateCrmScreens(step));
}
