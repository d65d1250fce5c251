import { expect, test } from 'vitest';
import { setCartDetails } from '../core/store/actions';
import { store } from '../core/store/store';
import { isPlaced, orderStatus, stopStatus } from './orderStatus';

test('each line has its own result, in whatever order and form the answers come', () => {
  store.dispatch(setCartDetails([{ ICDID: 5, CartReferenceNumber: '2', FundCategory: 'Liquid' }]));
  const lines = [1, 2, 3, 4].map(CartReferenceNumber => ({ CartReferenceNumber }));
  const rows = [
    { CartReferenceNumber: '3', Description: 'No such folio' },
    { CartReferenceNumber: 2, OrderNo: '72', Description: 'Success' },
    { CartReferenceNumber: '1', OrderNo: '71', Description: 'Success' },
    { OrderNo: '74', Description: 'Success' },
  ];
  const status = orderStatus([{ FundCategory: 'Large cap', ...lines[0] }, ...lines.slice(1)], rows);
  expect(status.map(line => [line.orderId, isPlaced(line), line.FundCategory])).toEqual([
    ['71', true, 'Large cap'],
    ['72', true, 'Liquid'],
    [undefined, false, undefined],
    [undefined, false, undefined],
  ]);
});

test('a plan counts as stopped only when the bank says so', () => {
  const plans = [{ requestid: 1, folioid: ' 12/3 ' }, { requestid: 2 }, { requestid: 3 }];
  const rows = [
    { RequestID: '2', SuccessFlag: 'False' },
    { RequestID: '1', SuccessFlag: 'True' },
  ];
  expect(stopStatus(plans, rows).map(isPlaced)).toEqual([true, false, false]);
  expect(stopStatus(plans, undefined).map(isPlaced)).toEqual([false, false, false]);
  expect(stopStatus(plans, rows)[0]?.FolioNo).toBe('12/3');
});
