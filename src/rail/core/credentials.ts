import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';

/**
 * Enciphers a text under a pass phrase as the openssl tool does with `enc -aes-256-cbc -md md5`:
 * "Salted__", the salt, the cipher text, all in Base64.
 */
export function encipher(text: string, passPhrase: string): string {
  const salt = crypto.getRandomValues(new Uint8Array(8));
  const { key, iv } = keyFrom(bytesOf(passPhrase), salt);
  const cipherText = cbc(key, iv).encrypt(bytesOf(text));
  return btoa(String.fromCharCode(...joined(bytesOf('Salted__'), salt, cipherText)));
}

/** A chain of digests, each over the one before, the phrase and the salt: 32 bytes key, 16 bytes IV. */
function keyFrom(phrase: Uint8Array, salt: Uint8Array) {
  const first = md5(joined(phrase, salt));
  const second = md5(joined(first, phrase, salt));
  const third = md5(joined(second, phrase, salt));
  return { key: joined(first, second), iv: third };
}

function bytesOf(text: string): Uint8Array {
  return new TextEncoder().encode(text);
}

function joined(...parts: Uint8Array[]): Uint8Array {
  return Uint8Array.from(parts.flatMap(part => [...part]));
}
