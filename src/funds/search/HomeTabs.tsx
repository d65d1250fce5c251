import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CoinIcon, HomeIcon, InvestMoreIcon, ReportsIcon } from '../kit/icons';
import { screenToCome } from '../kit/ScreenToCome';
import { FundDashboardScreen } from './FundDashboardScreen';
import type { TabRoutes } from './routes';

const Tabs = createBottomTabNavigator<TabRoutes>();

const MyMFScreen = screenToCome('My MF');
const ReportTypesScreen = screenToCome('Reports');
const PopularInvestmentScreen = screenToCome('Popular investments');

/** The tabs of the program's home. */
export function HomeTabs() {
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false, tabBarShowLabel: false, tabBarStyle: { height: 64 } }}
    >
      <Tabs.Screen
        name="HomeScreen"
        component={FundDashboardScreen}
        options={{
          tabBarIcon: ({ focused }) => <HomeIcon focused={focused} />,
          tabBarAccessibilityLabel: 'Home',
        }}
      />
      <Tabs.Screen
        name="MyMF"
        component={MyMFScreen}
        options={{
          tabBarIcon: ({ focused }) => <CoinIcon focused={focused} />,
          tabBarAccessibilityLabel: 'My MF',
        }}
      />
      <Tabs.Screen
        name="Reports"
        component={ReportTypesScreen}
        options={{
          tabBarIcon: ({ focused }) => <ReportsIcon focused={focused} />,
          tabBarAccessibilityLabel: 'Reports',
        }}
      />
      <Tabs.Screen
        name="PopularInvestment"
        component={PopularInvestmentScreen}
        options={{ tabBarIcon: () => <InvestMoreIcon />, tabBarAccessibilityLabel: 'Invest More' }}
      />
    </Tabs.Navigator>
  );
}
