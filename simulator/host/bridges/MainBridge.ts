import { decrypt, encrypt, unwrapKey, wrapKey } from '../../servers/hostCipher';
import { defineBridge } from '../bridge';
import { endProgram } from '../program';

/** The host's one key: every call below uses what was set last, whoever set it. */
let currentKey = '';

/** The bridge of the host app to the personal-finance program. */
export const MainBridge = defineBridge('MainBridge', {
  async setSessionKey(key: string) {
    currentKey = key;
    return key;
  },
  async getEncryptedData(text: string) {
    return encrypt(text, currentKey);
  },
  async getencryptionKey() {
    return wrapKey(currentKey);
  },
  async getDecryptedKey(encryptedKey: string) {
    return encryptedKey && unwrapKey(encryptedKey);
  },
  async getDecrytedData(encryptedData: string) {
    return decrypt(encryptedData, currentKey);
  },
  increasedPlentoraSession() {},
  resetartSdk() {
    window.simulator.restart();
  },
  stopSdk() {
    endProgram();
  },
  trackGTMTap() {},
  trackCleverTap() {},
  trackAppsFlyers() {},
  openPlentoraDeeplink() {},
});
