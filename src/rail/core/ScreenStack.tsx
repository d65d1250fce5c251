import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { TappablePage } from '../../common/TappablePage';
import { DialogHost } from '../../shell/kit/dialogs';

const Stack = createStackNavigator<Record<string, undefined>>();

/** Screens by the names of their routes, the first one first; each has a busy sign and messages of its own. */
export function ScreenStack({ screens }: { screens: object }) {
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => (
        <TappablePage>
          <DialogHost>{children}</DialogHost>
        </TappablePage>
      )}
    >
      {Object.entries(screens).map(([name, screen]) => (
        <Stack.Screen key={name} name={name} component={screen as ComponentType<object>} />
      ))}
    </Stack.Navigator>
  );
}
