import { afterEach, expect, test, vi } from 'vitest';
import { reloadDashboard } from './dashboard';
import { rentStore } from './store';

afterEach(() => vi.unstubAllGlobals());

test('a dashboard that makes no sense counts as none, and the former one stays', async () => {
  const reply = { status: { code: '200' }, body: { landlordTenants: [null], properties: {} } };
  vi.stubGlobal('fetch', async () => new Response(JSON.stringify(reply)));
  const before = rentStore.read();
  expect(await reloadDashboard()).toEqual({ ended: 'unanswered' });
  expect(rentStore.read()).toBe(before);
});
