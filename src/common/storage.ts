import type { MMKV } from 'react-native-mmkv';

/** Where the program keeps what the next start needs. */
export interface Storage {
  load: (key: string) => Promise<unknown>;
  save: (key: string, value: unknown) => Promise<boolean>;
}

/** The value as it was saved; null when there is none or it can't be read. */
export async function load(key: string): Promise<unknown> {
  const text = await loadString(key);
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
}

/** Saves the value as JSON; false when the phone refused it. */
export function save(key: string, value: unknown): Promise<boolean> {
  return saveString(key, JSON.stringify(value));
}

export async function loadString(key: string): Promise<string | null> {
  try {
    return (await openStorage()).getString(key) ?? null;
  } catch {
    return null;
  }
}

export async function saveString(key: string, text: string): Promise<boolean> {
  try {
    (await openStorage()).set(key, text);
    return true;
  } catch {
    return false;
  }
}

let values: Promise<MMKV> | undefined;

/**
 * The phone encrypts the values itself, however large they are; its key store, which takes only small
 * ones, holds the key. Reads and writes happen in the order in which they were asked for.
 */
export function openStorage(): Promise<MMKV> {
  values ??= Promise.all([import('react-native-mmkv'), ownFolder(), readOrMakeKey()])
    .then(([{ createMMKV }, path, encryptionKey]) =>
      createMMKV({ id: 'mini-apps', path, encryptionKey, encryptionType: 'AES-256' }),
    )
    .catch(error => {
      values = undefined;
      throw error;
    });
  return values;
}

/** By itself, the package keeps its file among an iPhone's documents, where the customer can delete it with his downloads. */
async function ownFolder(): Promise<string | undefined> {
  const { Platform } = await import('react-native');
  if (Platform.OS !== 'ios') return undefined;
  const { default: BlobUtil } = await import('react-native-blob-util');
  return `${BlobUtil.fs.dirs.LibraryDir}/mini-apps`;
}

async function readOrMakeKey(): Promise<string> {
  const { getGenericPassword, setGenericPassword } = await import('react-native-keychain');
  const service = { service: 'mini-apps.storage' };
  const known = await getGenericPassword(service).catch(error => {
    // An Android that was set up from another one's backup never gets the key to what that one kept: it begins anew.
    // Whatever else goes wrong may pass, and the next start finds what is noted.
    if (!String(error).includes('with the wrong key')) throw error;
  });
  if (known) return known.password;
  const fresh = btoa(String.fromCharCode(...crypto.getRandomValues(new Uint8Array(24))));
  if (await setGenericPassword('storage', fresh, service)) return fresh;
  throw new Error('The key store refused the key');
}
