import { gcm } from '@noble/ciphers/aes.js';
import { bytesToUtf8, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';

/** Known to the host app and the bank alone; it wraps the keys of requests and replies. */
const wrappingKey = 'host-and-bank-16';

/** Encrypts with a key of 16 characters. */
export function encrypt(text: string, key: string): string {
  return toBase64(managedNonce(gcm)(utf8ToBytes(key)).encrypt(utf8ToBytes(text)));
}

/** Throws when the text was encrypted with another key. */
export function decrypt(sealed: string, key: string): string {
  return bytesToUtf8(managedNonce(gcm)(utf8ToBytes(key)).decrypt(fromBase64(sealed)));
}

export function wrapKey(key: string): string {
  return encrypt(key, wrappingKey);
}

export function unwrapKey(wrapped: string): string {
  return decrypt(wrapped, wrappingKey);
}

/** What the bank answers: the reply under a key of its own, and that key. */
export function sealReply(reply: unknown) {
  const key = crypto.randomUUID().slice(0, 16);
  return { encryptedKey: wrapKey(key), encryptedData: encrypt(JSON.stringify(reply), key) };
}

/** The customer record with the fields that the sender added. */
export function openRequest(envelope: unknown): Record<string, unknown> {
  const { encryptedKey, encryptedData } = envelope as Record<string, string>;
  return JSON.parse(decrypt(String(encryptedData), unwrapKey(String(encryptedKey))));
}

function toBase64(bytes: Uint8Array): string {
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
}

function fromBase64(text: string): Uint8Array {
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  for (let index = 0; index < bytes.length; index += 1) bytes[index] = characters.charCodeAt(index);
  return bytes;
}
