import { open, seal } from '../../servers/hostCipher';
import { defineBridge } from '../bridge';

/** Encrypts for the bank's gateway and opens what it answers. */
export const Encryptor = defineBridge('Encryptor', {
  encrypt: seal,
  decrypt: async (encryptedData: string, encryptedKey: string) => ({
    decryptedPayload: await open({ encryptedData, encryptedKey }),
  }),
});
