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
