import type { Configuration } from 'react-native-mmkv';

/** Values that the phone encrypts: opened with another key, a storage shows none of them. */
export function createMMKV({ id, encryptionKey = '' }: Configuration) {
  const nameOf = (key: string) => `storage ${id} ${encryptionKey} ${key}`;
  return {
    getString: (key: string) => localStorage.getItem(nameOf(key)) ?? undefined,
    set: (key: string, value: string) => localStorage.setItem(nameOf(key), value),
  };
}
