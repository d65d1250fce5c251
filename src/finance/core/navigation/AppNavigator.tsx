import { DefaultTheme, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { PlainPage } from '../../../common/PlainPage';
import { color } from '../../kit/theme';
import { DemoListScreen } from '../demo/DemoListScreen';
import { DemoScreen } from '../demo/DemoScreen';
import { ActivityErrorBoundary } from './ActivityErrorBoundary';
import type { ContainerRef } from './backKey';
import type { PlentoraRoutes } from './routes';

const Stack = createStackNavigator<PlentoraRoutes>();

/** What shows behind a transparent screen, below its wallpaper. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: color.background },
};

interface AppNavigatorProps {
  ref: ContainerRef;
  onStateChange: (state: NavigationState | undefined) => void;
}

/** All screens of the program in one stack; it always opens on the dashboard. */
export function AppNavigator({ ref, onStateChange }: AppNavigatorProps) {
  return (
    <NavigationContainer ref={ref} theme={theme} onStateChange={onStateChange}>
      <ActivityErrorBoundary>
        <Stack.Navigator initialRouteName="dashboard" screenOptions={{ headerShown: false }}>
          <Stack.Screen name="dashboard" component={DashboardScreen} />
          <Stack.Screen name="relationship" component={RelationshipScreen} />
          <Stack.Screen name="demo" component={DemoScreen} />
          <Stack.Screen name="demoList" component={DemoListScreen} />
          <Stack.Screen name="plentora" component={PlentoraScreen} />
          <Stack.Screen name="tovrix" component={TovrixScreen} />
          <Stack.Screen name="addCategory" component={AddCategoryScreen} />
          <Stack.Screen name="allTransaction" component={AllTransactionScreen} />
          <Stack.Screen name="upcomingTransaction" component={UpcomingTransactionScreen} />
          <Stack.Screen name="budgetCategoryDistribution" component={BudgetScreen} />
          <Stack.Screen name="createBudget" component={CreateBudgetScreen} />
          <Stack.Screen name="budgetStep2" component={BudgetStep2Screen} />
        </Stack.Navigator>
      </ActivityErrorBoundary>
    </NavigationContainer>
  );
}

const DashboardScreen = () => <PlainPage name="Dashboard" />;
const RelationshipScreen = () => <PlainPage name="Offers" />;
const PlentoraScreen = () => <PlainPage name="Spending and budget analysis" />;
const TovrixScreen = () => <PlainPage name="Score" />;
const AddCategoryScreen = () => <PlainPage name="Income categories" />;
const AllTransactionScreen = () => <PlainPage name="All transactions" />;
const UpcomingTransactionScreen = () => <PlainPage name="Upcoming transactions" />;
const BudgetScreen = () => <PlainPage name="Budget split" />;
const CreateBudgetScreen = () => <PlainPage name="Monthly budget" />;
const BudgetStep2Screen = () => <PlainPage name="Budget categories" />;
