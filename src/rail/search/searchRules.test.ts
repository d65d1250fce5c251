import { expect, test } from 'vitest';
import { getInitSearchForm } from '../core/searchForm';
import { swapStations } from './searchRules';

const delhi = { frmStCode: 'NDLS', frmStName: 'New Delhi' };
const pune = { toStCode: 'PUNE', toStName: 'Pune Jn' };
const empty = getInitSearchForm();

test.each([
  ['both', { ...delhi, ...pune }, ['PUNE', 'Pune Jn', 'NDLS', 'New Delhi']],
  ['only the first', delhi, ['', 'From', 'NDLS', 'New Delhi']],
  ['only the second', pune, ['PUNE', 'Pune Jn', '', 'To']],
  ['no', {}, ['', 'From', '', 'To']],
])('the direction changes with %s station chosen', (_, stations, expected) => {
  const form = swapStations({ ...empty, ...stations });
  expect([form.frmStCode, form.frmStName, form.toStCode, form.toStName]).toEqual(expected);
});
