import { expect, test, vi } from 'vitest';
import { loadString } from '../../../common/storage';
import { openTestPhone } from '../../../common/testPhone';
import { startSession } from '../session';
import { getAuthToken } from './accessToken';

test('a token is kept, but not one that comes after the customer has left', async () => {
  openTestPhone();
  const session = startSession({});
  vi.stubGlobal('fetch', async () => Response.json({ access_token: 'token' }));
  expect(await getAuthToken(session)).toEqual({ ok: true, access_token: 'token' });

  vi.stubGlobal('fetch', async () => Response.json({ access_token: 'late' }));
  const asked = getAuthToken(session);
  session.ended = true;
  expect(await asked).toBeUndefined();
  expect(await loadString('access_token')).toBe('token');
});
