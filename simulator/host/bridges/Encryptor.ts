import { open, seal } from '../../servers/funds/hostCipher';
import { defineBridge } from '../bridge';

/** Encrypts for the bank's gateway and opens what it answers. */
export const Encryptor = defineBridge('Encryptor', {
  encrypt: async (text: string) => seal(text),
  decrypt: async (encryptedData: string, encryptedKey: string) => ({
    decryptedPayload: open({ encryptedData, encryptedKey }),
  }),
});
