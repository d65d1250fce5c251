import { expect, test } from 'vitest';
import { figureOf, recordReader, recordsOf, someText, textOf } from './reading';

const readFund = recordReader({ name: textOf, code: someText, units: figureOf });

test('named fields have their kinds, all others stay as they came', () => {
  const passedOn = { option: null, dates: [1, 5] };
  expect(readFund({ name: 7, code: { wrong: 1 }, units: 12.5, ...passedOn })).toEqual({
    name: '7',
    units: 12.5,
    ...passedOn,
  });
  expect(readFund('no record')).toEqual({ name: '' });
});

test('an entry that is no record falls out of a list, and what is no list gives nothing', () => {
  expect(recordsOf([null, { name: 'One' }, 'x', {}], readFund)).toEqual([
    { name: 'One' },
    { name: '' },
  ]);
  expect(recordsOf({ name: 'One' }, readFund)).toBeUndefined();
});
