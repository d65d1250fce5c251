import { NativeModules } from 'react-native';

/** What the host app offers this program. Every call is one-way: nothing comes back. */
export interface HostBridge {
  /** Closes the program and returns to the host. */
  sendIntent: (intent: 'retunIntent') => void;
  /** Keeps the host's session alive; each feature has its own word. */
  extendSession: (word: 'EXTENDSESSION' | 'EXTENDSESSIOM') => void;
  hideSplashScreen: (text: string) => void;
  trackView: (path: string) => void;
  trackEvent: (category: string, action: string, label: string, value: string) => void;
  triggerIRCTCCleverTapEvent: (json: string) => void;
  triggerIRCTCAppsFlyerEvent: (name: string) => void;
  /** Opens an address in a web screen of the host. */
  launchDezUzuderuScreen: (url: string) => void;
}

export const HostNativeLibrary: HostBridge = NativeModules.HostNativeLibrary;
