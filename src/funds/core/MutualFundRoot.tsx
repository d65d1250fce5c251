import { ThemeProvider } from '@shopify/restyle';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { TapShield } from '../../common/TapShield';
import { themeForSegment } from '../kit/theme';
import { AppNavigator } from '../navigation/AppNavigator';
import { triggerAPIGTMEvent } from './analytics';
import { exitApp, hostBridge, isAndroid } from './host';
import type { StartProps } from './hostParams';
import { createInactivityTimer } from './inactivityTimer';
import { ScreenPropsContext } from './screenProps';
import { callCrmCallback } from './services/crm';
import { onExchange } from './services/service';
import { Globals } from './session';
import { endSession, startSession } from './startSession';
import { store } from './store/store';

/** The mutual-fund program, as the host puts it on the screen. */
export function MutualFundRoot(props: StartProps) {
  const [{ host, theme, timer }] = useState(() => begin(props));
  const [screenProps] = useState({ ...props, resetTimer: timer.restart });

  useEffect(() => {
    triggerAPIGTMEvent('mf-sdk_entry_point');
    timer.restart();
    const forget = onExchange(timer.restart);
    return () => {
      forget();
      timer.stop();
      if (isAndroid()) hostBridge()?.clearListeners();
      endSession(host);
    };
  }, [host, timer]);

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <ThemeProvider theme={theme}>
            <ScreenPropsContext value={screenProps}>
              <TapShield>
                <AppNavigator />
              </TapShield>
            </ScreenPropsContext>
          </ThemeProvider>
        </SafeAreaProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

/** Begins the session; the program takes the colours of the customer's segment. */
function begin(props: StartProps) {
  const host = startSession(props);
  const theme = themeForSegment(host.Segment ?? '');
  Globals.primaryColor = theme.colors.primary;
  const timer = createInactivityTimer({
    delay: () => Globals.sessionTimeout,
    tellHost: event => hostBridge()?.triggerSessionEvent(event),
    expired: leaveUnused,
  });
  return { host, theme, timer };
}

function leaveUnused() {
  callCrmCallback();
  exitApp();
}
