import { defineBridge } from '../bridge';
import { endProgram } from '../program';

/** The bridge of the host apps to the travel-and-rent program. */
export const HostNativeLibrary = defineBridge('HostNativeLibrary', {
  sendIntent(intent: string) {
    if (intent === 'retunIntent') endProgram();
  },
  extendSession() {},
  hideSplashScreen() {},
  trackView() {},
  trackEvent() {},
  triggerIRCTCCleverTapEvent() {},
  triggerIRCTCAppsFlyerEvent() {},
  launchDezUzuderuScreen() {},
  triggerPaymentScreen() {},
});
