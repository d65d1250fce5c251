import { beforeEach, expect, test, vi } from 'vitest';
import { RentApi } from './api';
import type { ListedPayment } from './payment';
import type { RentProperty } from './property';
import { loadPropertyList, refreshPropertyLists } from './propertyLists';
import { rentStore } from './store';

const property = (propertyId: string, name: string, rentAmount: number) =>
  ({ propertyId, name, rentAmount }) as RentProperty;
const paid = (propertyName: string, amount: number) => ({ propertyName, amount }) as ListedPayment;

const flat = property('1', 'Flat', 10_000);
const shop = property('2', 'Shop', 8000.5);
const other = property('3', 'Flat', 500);

beforeEach(() => {
  rentStore.restart();
  const payments = [paid('Flat', 4000), paid('Flat', 6000)];
  const lists = { landlords: [], tenants: [], landlordsDD: [], tenantsDD: [] };
  const payload = { dashboardData: { payments }, ...lists, properties: [], propertiesDD: [] };
  rentStore.dispatch({ type: 'USER_DASHBOARD_DATA', payload });
});

test('each property gets the last payment that names it, and none that of its neighbour', () => {
  const all = [flat, shop, other];
  refreshPropertyLists(all, all);
  expect(rentStore.read()).toMatchObject({
    properties: all,
    formattedProperties: { 1: flat, 2: shop, 3: other },
    propertiesDropDown: [{ id: '1', name: '1', label: 'Flat' }, { id: '2' }, { id: '3' }],
    dashboardDataArr: [
      { id: 0, name: 'Flat', paidAmount: 6000, unpaidAmount: 4000, totalAmount: 10_000 },
      { id: 1, name: 'Shop', paidAmount: 0, unpaidAmount: 8000.5, totalAmount: 8000.5 },
      { id: 2, name: 'Flat', paidAmount: 6000, unpaidAmount: -5500, totalAmount: 500 },
    ],
  });
});

test('the last property that goes empties the lists and leaves the sums', () => {
  refreshPropertyLists([flat], [flat]);
  const sums = rentStore.read().dashboardDataArr;
  refreshPropertyLists([], []);
  expect(rentStore.read()).toMatchObject({ properties: [], propertiesDropDown: [] });
  expect(rentStore.read().dashboardDataArr).toBe(sums);
});

test('a load that brings nothing leaves the properties as they were', async () => {
  const reply = vi.spyOn(RentApi, 'getProperties');
  reply.mockResolvedValueOnce({ ended: 'done', body: { properties: [flat] } });
  await loadPropertyList();
  expect(rentStore.read().propertiesDropDown).toEqual([{ id: '1', name: 'Flat', label: 'Flat' }]);
  reply.mockResolvedValueOnce({ ended: 'done', body: { properties: [] } });
  await loadPropertyList();
  reply.mockResolvedValueOnce({ ended: 'unanswered' });
  expect(await loadPropertyList()).toEqual({ ended: 'unanswered' });
  expect(rentStore.read().properties).toEqual([flat]);
});
