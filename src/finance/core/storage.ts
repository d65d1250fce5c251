import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import { bytesToHex, hexToBytes, managedNonce, randomBytes } from '@noble/ciphers/utils.js';
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { getGenericPassword, setGenericPassword } from 'react-native-keychain';
import { bytesOfLatin, latinOfBytes } from './bytes';

/** Where the program keeps what the next start needs. */
export interface Storage {
  load: (key: string) => Promise<unknown>;
  save: (key: string, value: unknown) => Promise<boolean>;
}

const values = createAsyncStorage('plentora');
const keyService = { service: 'plentora.storage' };

let storageKey: Promise<Uint8Array> | undefined;
let turn: Promise<unknown> = Promise.resolve();

/** The value as it was saved; null when there is none or it can't be read. */
export function load(key: string): Promise<unknown> {
  return inTurn(async () => {
    const sealed = await values.getItem(key);
    return sealed === null ? null : unseal(sealed, await cipherKey());
  }, null);
}

/** Saves the value as JSON; false when the phone refused it. */
export function save(key: string, value: unknown): Promise<boolean> {
  return inTurn(async () => {
    await values.setItem(key, seal(value, await cipherKey()));
    return true;
  }, false);
}

export async function loadString(key: string): Promise<string | null> {
  const value = await load(key);
  return typeof value === 'string' ? value : null;
}

export async function saveString(key: string, text: string): Promise<boolean> {
  return typeof text === 'string' && save(key, text);
}

/** Reads and writes run one after another, in the order in which they were asked for. */
function inTurn<Result>(work: () => Promise<Result>, onFailure: Result): Promise<Result> {
  const result = turn.then(work).catch(() => onFailure);
  turn = result;
  return result;
}

/** The phone's key store takes only small values, so it holds the key and the values lie outside. */
function cipherKey(): Promise<Uint8Array> {
  storageKey ??= readOrMakeKey().catch(error => {
    storageKey = undefined;
    throw error;
  });
  return storageKey;
}

async function readOrMakeKey(): Promise<Uint8Array> {
  const known = await getGenericPassword(keyService);
  if (known) return hexToBytes(known.password);
  const fresh = randomBytes(32);
  const kept = await setGenericPassword('storage', bytesToHex(fresh), keyService);
  if (!kept) throw new Error('The key store refused the key');
  return fresh;
}

function seal(value: unknown, key: Uint8Array): string {
  const bytes = bytesOfLatin(asciiJson(value));
  return btoa(latinOfBytes(managedNonce(xchacha20poly1305)(key).encrypt(bytes)));
}

function unseal(sealed: string, key: Uint8Array): unknown {
  const bytes = managedNonce(xchacha20poly1305)(key).decrypt(bytesOfLatin(atob(sealed)));
  return JSON.parse(latinOfBytes(bytes));
}

/** JSON may name every character by its number, which spares a text decoder that phones lack. */
function asciiJson(value: unknown): string {
  return JSON.stringify(value).replace(
    /[^ -~]/g,
    character => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
}
