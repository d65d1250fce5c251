import { NativeModules } from 'react-native';

/** The native module that the host app gives to this program. */
export interface MainBridge {
  /** Makes this the host's one current key. */
  setSessionKey: (key: string) => Promise<string | undefined>;
  getEncryptedData: (plainText: string) => Promise<string>;
  getencryptionKey: () => Promise<string>;
  getDecryptedKey: (encryptedKey: string) => Promise<string | undefined>;
  getDecrytedData: (encryptedData: string, key: string, tag: string) => Promise<unknown>;
  increasedPlentoraSession: () => void;
  resetartSdk: () => void;
  stopSdk: () => void;
  trackGTMTap: (eventName: string, payload: string) => void;
  trackCleverTap: (eventName: string, payload: string) => void;
  trackAppsFlyers: (eventName: string) => void;
  openPlentoraDeeplink: (url: string) => void;
}

/** Absent when the program runs outside the host app. */
export function mainBridge(): MainBridge | undefined {
  return NativeModules.MainBridge;
}
