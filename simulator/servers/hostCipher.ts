/** What a host app and the bank send each other: a text under a key of its own, and that key. */
export interface Sealed {
  encryptedData: string;
  encryptedKey: string;
}

/** Known to host apps and bank alone: the program between them can read nothing. */
const sharedKey = 'host-and-bank-16';

export async function seal(text: string): Promise<Sealed> {
  const key = crypto.randomUUID().slice(0, 16);
  return { encryptedData: await encrypt(text, key), encryptedKey: await wrapKey(key) };
}

export async function open({ encryptedData, encryptedKey }: Sealed): Promise<string> {
  return decrypt(encryptedData, await unwrapKey(encryptedKey));
}

/** Encrypts with a key of 16 characters. */
export async function encrypt(text: string, key: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(text);
  const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await cipherKey(key), plain);
  return `${toBase64(iv)}.${toBase64(new Uint8Array(data))}`;
}

/** Fails when the text was encrypted with another key. */
export async function decrypt(sealed: string, key: string): Promise<string> {
  const [iv = new Uint8Array(), data = new Uint8Array()] = sealed.split('.').map(fromBase64);
  const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await cipherKey(key), data);
  return new TextDecoder().decode(plain);
}

export function wrapKey(key: string): Promise<string> {
  return encrypt(key, sharedKey);
}

export function unwrapKey(wrapped: string): Promise<string> {
  return decrypt(wrapped, sharedKey);
}

function cipherKey(key: string) {
  const bytes = new TextEncoder().encode(key);
  return crypto.subtle.importKey('raw', bytes, 'AES-GCM', false, ['encrypt', 'decrypt']);
}

/** In pieces, since a call takes only so many arguments; spreading them takes five times as long. */
function toBase64(bytes: Uint8Array): string {
  const pieces: string[] = [];
  for (let start = 0; start < bytes.length; start += 8192) {
    const piece = bytes.subarray(start, start + 8192);
    pieces.push(Reflect.apply(String.fromCharCode, null, piece));
  }
  return btoa(pieces.join(''));
}

/** A loop, since `Uint8Array.from` takes a second for a large reply. */
function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const characters = atob(text);
  const bytes = new Uint8Array(characters.length);
  for (let index = 0; index < bytes.length; index += 1) bytes[index] = characters.charCodeAt(index);
  return bytes;
}
