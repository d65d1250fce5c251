import { expect, test } from 'vitest';
import { setCartDetails } from '../core/store/actions';
import { store } from '../core/store/store';
import { orderStatus, outcomeOf, stopStatus } from './orderStatus';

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
  expect(status.map(line => [line.orderId, outcomeOf(line), line.FundCategory])).toEqual([
    ['71', 'placed', 'Large cap'],
    ['72', 'placed', 'Liquid'],
    [undefined, 'refused', undefined],
    // The row without a reference may be its own.
    [undefined, 'unknown', undefined],
  ]);
});

test('a plan counts as stopped only when the bank says so', () => {
  const plans = [{ requestid: 1, folioid: ' 12/3 ' }, { requestid: 2 }, { requestid: 3 }];
  const result = [
    { RequestID: '2', SuccessFlag: 'False' },
    { RequestID: '1', SuccessFlag: 'True' },
  ];
  const answered = stopStatus(plans, { ended: 'done', result });
  expect(answered.map(outcomeOf)).toEqual(['placed', 'refused', 'refused']);
  expect(answered[0]?.FolioNo).toBe('12/3');
  const lost = stopStatus(plans, { ended: 'unknown', text: '' });
  expect(lost.map(outcomeOf)).toEqual(['unknown', 'unknown', 'unknown']);
});
