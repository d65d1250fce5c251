import { expect, test } from 'vitest';
import { chosenText, listWidth, rowText } from './dropdownRules';

test('lists of accounts show type and number, and take the width of their screen', () => {
  const account = { name: '50100012345678', label: 'Savings', accType: 'SBA' };
  expect(rowText(account, 'RentCollect')).toBe('SBA | 50100012345678');
  expect(chosenText(account, 'Enroll')).toBe('50100012345678');
  expect(rowText(account, 'Locker')).toBe('Savings');
  expect(listWidth({ screen: 'RentVpa', isfullwidthAvailable: true }, 390)).toBe(310);
  expect(listWidth({ screen: 'RentVpa' }, 390)).toBe(165);
});
