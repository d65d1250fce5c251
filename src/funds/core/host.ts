import { BackHandler, NativeModules, Platform } from 'react-native';

/** What the host app offers to the program. A host may lack the first module. */
interface HostModules {
  RNBridge?: {
    triggerSessionEvent: (event: 'reset' | 'timeout') => void;
    clearListeners: () => void;
    goBack: () => void;
    triggerGTMEvent: (event: string, parameters: string) => void;
    triggerCleverTapEvent: (event: string) => void;
  };
  Encryptor: {
    encrypt: (text: string) => Promise<unknown>;
    decrypt: (encryptedData: unknown, encryptedKey: unknown) => Promise<DecryptedReply>;
  };
}

interface DecryptedReply {
  decryptedPayload: string;
}

const host = NativeModules as HostModules;

export const hostBridge = () => host.RNBridge;

export const isAndroid = () => Platform.OS === 'android';

/** Leaves the program. */
export function exitApp() {
  if (isAndroid()) BackHandler.exitApp();
  else host.RNBridge?.goBack();
}

/** Has the host encrypt a request's text; what comes back is the body to send. */
export const encryptNative = async (text: string) => host.Encryptor.encrypt(text);

/** Has the host open an encrypted reply. */
export async function decryptNative(reply: unknown): Promise<DecryptedReply> {
  const { encryptedData, encryptedKey } = Object(reply);
  return host.Encryptor.decrypt(encryptedData, encryptedKey);
}
