import { gcm } from '@noble/ciphers/aes.js';
import { managedNonce, randomBytes } from '@noble/ciphers/utils.js';

/** What host app and gateway send each other. */
export interface Sealed {
  encryptedData: string;
  encryptedKey: string;
}

// Host app and gateway share this key; the program between them can read nothing.
const shared = new TextEncoder().encode('host-app-and-gateway-of-simulator').slice(0, 32);

const cipher = managedNonce(gcm);

export function seal(text: string): Sealed {
  const key = randomBytes(32);
  return {
    encryptedData: toBase64(cipher(key).encrypt(new TextEncoder().encode(text))),
    encryptedKey: toBase64(cipher(shared).encrypt(key)),
  };
}

export function open({ encryptedData, encryptedKey }: Sealed): string {
  const key = cipher(shared).decrypt(fromBase64(encryptedKey));
  return new TextDecoder().decode(cipher(key).decrypt(fromBase64(encryptedData)));
}

const toBase64 = (bytes: Uint8Array) => {
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
};

const fromBase64 = (text: string) => Uint8Array.from(atob(text), char => char.charCodeAt(0));
