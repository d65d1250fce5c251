import { expect, test, vi } from 'vitest';
import { load, loadString, save, saveString } from './storage';
import { openTestPhone } from './testPhone';

test('what is saved can be read again; a phone that refuses is no failure of the program', async () => {
  vi.stubGlobal('localStorage', undefined);
  expect(await save('userData', { name: 'Asha' })).toBe(false);
  expect(await load('userData')).toBeNull();

  openTestPhone();
  const writes = [save('userData', { name: 'former' }), save('userData', { name: 'आशा' })];
  expect(await load('userData')).toEqual({ name: 'आशा' });
  expect(await Promise.all(writes)).toEqual([true, true]);
  await saveString('access_token', 'no JSON');
  expect(await loadString('access_token')).toBe('no JSON');
  expect(await load('access_token')).toBeNull();
  expect(await load('absent')).toBeNull();
});

test('a key that a backup brought from another phone is replaced, and none that can’t be read just now', async () => {
  vi.resetModules();
  const kept = openTestPhone();
  kept.set('keychain mini-apps.storage', 'written by the former phone');
  const storage = await import('./storage');
  expect(await storage.save('userData', { name: 'Asha' })).toBe(true);

  vi.resetModules();
  const { getItem } = localStorage;
  localStorage.getItem = () => {
    throw new Error('The key store is busy');
  };
  const next = await import('./storage');
  expect(await next.load('userData')).toBeNull();
  localStorage.getItem = getItem;
  expect(await next.load('userData')).toEqual({ name: 'Asha' });
});
