import { afterEach, expect, test, vi } from 'vitest';
import { reloadDashboard } from './dashboard';
import { rentStore } from './store';

afterEach(() => vi.unstubAllGlobals());

test('one record that is odd or broken keeps no other from the screens', async () => {
  const body = {
    months: ['Jan-27', null],
    tenantMonthlyData: { 'Jan-27': { payments: null, total: null }, 'Dec-26': 'none' },
    properties: {
      1: { propertyId: 1, userRole: 'TNT', rentAmount: '28500.50', propertyCharge: null, area: 90 },
      2: null,
    },
    landlordTenants: [null, { landlordTenantId: '7', type: 'LRD', lastPaidFlag: 1, account: null }],
    payments: 'none',
  };
  vi.stubGlobal('fetch', async () => Response.json({ status: { code: '200' }, body }));
  expect(await reloadDashboard()).toMatchObject({ ended: 'done' });

  const { properties, landLords, dashboardData, propertiesDropDown } = rentStore.read();
  expect(properties).toMatchObject([
    { propertyId: '1', name: '', rentAmount: 28_500.5, propertyCharge: [], lastPaymentDt: '' },
  ]);
  // What the program doesn't know goes back as it came.
  expect(properties[0]).toHaveProperty('area', 90);
  expect(propertiesDropDown).toEqual([{ id: '1', name: '1', label: '' }]);
  expect(landLords).toMatchObject([{ name: '', lastPaidFlag: true, account: {} }]);
  expect(dashboardData).toMatchObject({
    months: ['Jan-27', ''],
    tenantMonthlyData: { 'Jan-27': { payments: [] } },
  });
  expect(dashboardData).not.toHaveProperty('payments');
});

test('a dashboard that another one has overtaken changes nothing', async () => {
  const answers: ((reply: Response) => void)[] = [];
  vi.stubGlobal('fetch', () => new Promise<Response>(resolve => answers.push(resolve)));
  const loads = [reloadDashboard(), reloadDashboard()];
  for (const [load, name] of [[1, 'paid'] as const, [0, 'unpaid'] as const]) {
    const body = { properties: { 1: { name } } };
    answers[load]?.(Response.json({ status: { code: '200' }, body }));
    await loads[load];
  }
  expect(rentStore.read().properties).toMatchObject([{ name: 'paid' }]);
});
