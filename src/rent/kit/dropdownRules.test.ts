import { expect, test } from 'vitest';
import { chosenText, firstChoice, labelAmong, rowText } from './dropdownRules';

test('lists of accounts show type and number', () => {
  const account = { name: '50100012345678', label: 'Savings', accType: 'SBA' };
  expect(rowText(account, [account], 'RentCollect')).toBe('SBA | 50100012345678');
  expect(chosenText(account, [account], 'Enroll')).toBe('50100012345678');
  expect(rowText(account, [account], 'Locker')).toBe('Savings');
});

test('of two landlords with one name each shows his UPI address too', () => {
  const ravi = { id: '1', name: 'ravi@okpay', label: 'Ravi Kumar' };
  const other = { id: '2', name: 'ravi.k@upi', label: 'Ravi Kumar' };
  const sana = { id: '3', name: 'sana@qorvi', label: 'Sana Rao' };
  const all = [ravi, other, sana];
  expect(all.map(item => labelAmong(item, all))).toEqual([
    'Ravi Kumar (ravi@okpay)',
    'Ravi Kumar (ravi.k@upi)',
    'Sana Rao',
  ]);
});

test('a landlord who was added anew with another account is told apart by it', () => {
  const ravi = { id: '1', name: 'ravi@okpay', label: 'Ravi Kumar', accountNo: '3098112' };
  const all = [ravi, { ...ravi, id: '2', accountNo: '5010044' }];
  expect(all.map(item => labelAmong(item, all))).toEqual([
    'Ravi Kumar (3098112)',
    'Ravi Kumar (5010044)',
  ]);
  const ofTwoFlats = [ravi, { ...ravi, id: '3' }];
  expect(labelAmong(ravi, ofTwoFlats)).toBe('Ravi Kumar (ravi@okpay)');
});

test('a picker begins with the item that is named, and with the only one in any case', () => {
  const flat = { id: '1', name: '1', label: 'Lakeview 4B' };
  const shop = { id: '2', name: '2', label: 'Corner Shop' };
  expect(firstChoice([flat, shop], '2')).toBe(shop);
  expect(firstChoice([flat, shop])).toBeUndefined();
  expect(firstChoice([flat], '7')).toBe(flat);
});
