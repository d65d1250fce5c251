import type { Configuration } from 'react-native-mmkv';
import { folders, store } from './files';
import { start } from './start';

/**
 * Values that the phone encrypts: opened with another key, a storage shows none of them. On an iPhone it lies among the
 * customer's documents, unless it is given a place.
 */
export function createMMKV({ id, path, encryptionKey = '' }: Configuration) {
  if (start.choice.os === 'ios' && !path) store(`${folders.Documents}/mmkv/${id}`, '');
  const nameOf = (key: string) => `storage ${id} ${encryptionKey} ${key}`;
  return {
    getString: (key: string) => localStorage.getItem(nameOf(key)) ?? undefined,
    set: (key: string, value: string) => localStorage.setItem(nameOf(key), value),
  };
}
