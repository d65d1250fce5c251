import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { DialogHost } from '../kit/dialogs';
import { TrainList } from '../search/TrainList';
import { IrctcM } from './IrctcM';
import type { RailRoutes } from './routes';

const Stack = createStackNavigator<RailRoutes>();

/** The rail feature: its screens, each with a busy sign and messages of its own. */
export function RailRoot() {
  return (
    <NavigationContainer>
      <Stack.Navigator
        initialRouteName="IrctcM"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <DialogHost>{children}</DialogHost>}
      >
        <Stack.Screen name="IrctcM" component={IrctcM} />
        <Stack.Screen name="Home" component={IrctcM} />
        <Stack.Screen name="TrainList" component={TrainList} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
