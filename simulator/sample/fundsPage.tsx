import '../host/fonts.css';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { ThemeProvider } from '@shopify/restyle';
import { type ComponentType, type ReactNode, type Ref, useState } from 'react';
import { Provider } from 'react-redux';
import type { ScrollAreaHandle } from '../../src/common/ScrollArea';
import { Globals } from '../../src/funds/core/session';
import { store } from '../../src/funds/core/store/store';
import { ScreenContainer } from '../../src/funds/kit/frames';
import { MultiSwitchButtons } from '../../src/funds/kit/switches';
import { GPCTheme, NriTheme, RetailTheme, WealthTheme } from '../../src/funds/kit/theme';
import type { RootNavigation } from '../../src/funds/navigation/routes';
import { ScreenHeader } from '../../src/funds/navigation/ScreenHeader';

const themes = [
  { label: 'Wealth', theme: WealthTheme },
  { label: 'GPC', theme: GPCTheme },
  { label: 'Retail', theme: RetailTheme },
  { label: 'NRI', theme: NriTheme },
];

const Stack = createStackNavigator();

interface FundsPageProps {
  title: string;
  ref?: Ref<ScrollAreaHandle>;
  footer?: ReactNode;
  /** Pages that its content opens. */
  others?: Record<string, ComponentType>;
  /** Screens of the program that it leads to. */
  // biome-ignore lint/suspicious/noExplicitAny: each screen knows its own props
  screens?: Record<string, ComponentType<any>>;
  children: ReactNode;
}

/** A page of the mutual-fund program, with a choice of the segment whose colours it has. */
export function FundsPage({
  title,
  ref,
  footer,
  others = {},
  screens = {},
  children,
}: FundsPageProps) {
  const [chosen, choose] = useState(0);
  const { theme } = themes[chosen] ?? { theme: WealthTheme };
  Globals.primaryColor = theme.colors.primary;
  const switcher = (
    <MultiSwitchButtons data={themes} selectedIndex={chosen} onSelectedSwitch={choose} />
  );
  return (
    <Provider store={store}>
      <ThemeProvider theme={theme}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name={title}>
              {() => (
                <ScreenContainer
                  ref={ref}
                  header={<SampleHeader title={title} />}
                  banner={switcher}
                  footer={footer}
                  innerBodystyle={{ paddingVertical: 16, gap: 16 }}
                >
                  {children}
                </ScreenContainer>
              )}
            </Stack.Screen>
            {Object.entries(others).map(([name, Page]) => (
              <Stack.Screen key={name} name={name}>
                {() => (
                  <ScreenContainer ownScroll noPadding header={<SampleHeader title={name} />}>
                    <Page />
                  </ScreenContainer>
                )}
              </Stack.Screen>
            ))}
            {Object.entries(screens).map(([name, screen]) => (
              <Stack.Screen key={name} name={name} component={screen} />
            ))}
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>
    </Provider>
  );
}

function SampleHeader({ title }: { title: string }) {
  const navigation = useNavigation<RootNavigation>();
  return (
    <ScreenHeader
      navigation={navigation}
      name={title}
      leftIcon="back"
      onPressLeftIcon={() => navigation.canGoBack() && navigation.goBack()}
      rightIcon="cart"
      countValue={12}
    />
  );
}
