import { expect, test } from 'vitest';
import { dashboardFields } from './dashboard';
import type { RentProperty } from './property';
import { initialState, userReducer } from './store';

test('the dashboard replaces its seven fields and leaves the side shown', () => {
  const shown = { ...initialState, isTenant: false, tagging: 'LNT' };
  const flat = { propertyId: '1', name: 'Flat', userRole: 'TNT' } as RentProperty;
  const payload = dashboardFields({ properties: { 1: flat } });
  const state = userReducer(shown, { type: 'USER_DASHBOARD_DATA', payload });
  const changed = Object.entries(state).filter(
    ([name, value]) => value !== shown[name as keyof typeof shown],
  );
  expect(changed.map(([name]) => name).sort()).toEqual([
    'dashboardData',
    'landLordAccsDropDown',
    'landLords',
    'properties',
    'propertiesDropDown',
    'tenants',
    'tenantsAccsDropDown',
  ]);
  expect(state.properties).toEqual([flat]);
});

test('the rows of the month list have a place of their own', () => {
  const payload = { dashboardDataArr: ['Jan-27'], dashMonthMenuProps: { visible: true } };
  const state = userReducer(initialState, { type: 'UPDATE_RENT_MONTHS_DATA_ARR', payload });
  expect(state.rentMonths).toEqual(['Jan-27']);
  expect(state.dashboardDataArr).toBe(initialState.dashboardDataArr);
});

test('an unknown action changes nothing', () => {
  expect(userReducer(initialState, { type: 'toString' })).toBe(initialState);
});
