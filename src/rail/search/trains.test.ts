import { expect, test } from 'vitest';
import { isBookable, isWaitListed } from '../core/availability';
import type { TrainEntry } from '../core/records';
import { isTrainDisplay, noFilter } from './trainFilter';
import { sortTrains } from './trainSort';

const train = (trainNumber: string, values: Partial<TrainEntry>): TrainEntry => ({
  trainNumber,
  trainName: '',
  fromStnCode: 'NDLS',
  toStnCode: 'MMCT',
  departureTime: '10:00',
  arrivalTime: '10:00',
  duration: '10:00',
  avlClasses: ['SL'],
  ...values,
});

test('trains sort by number, not by text, and equal ones keep their order', () => {
  const trains = [
    train('1', { duration: '100:00', arrivalTime: '05:10' }),
    train('2', { duration: '20:00', arrivalTime: '23:00' }),
    train('3', { duration: '20:00', arrivalTime: '23:00' }),
  ];
  const order = (key?: 'S2L' | 'AL2E') => sortTrains(trains, key).map(one => one.trainNumber);
  expect(order('S2L')).toEqual(['2', '3', '1']);
  expect(order('AL2E')).toEqual(['2', '3', '1']);
  expect(order()).toEqual(['1', '2', '3']);
});

test.each([
  ['no filter', ['SL'], {}, true],
  ['no classes', undefined, {}, false],
  ['another class', ['SL'], { selectedClasses: ['3A'] }, false],
  ['one of the other ACs', ['CC'], { selectedClasses: ['3A', 'OA'] }, true],
  ['no other AC', ['3A', '2S'], { selectedClasses: ['OA'] }, false],
  ['its origin', ['SL'], { selectedOrigins: ['NDLS'] }, true],
  ['another destination', ['SL'], { selectedOrigins: ['NDLS'], selectedDests: ['BDTS'] }, false],
])('a train with %s', (_, avlClasses, criteria, isShown) => {
  expect(isTrainDisplay(train('1', { avlClasses }), { ...noFilter, ...criteria })).toBe(isShown);
});

test('a day is for sale unless the operator says otherwise', () => {
  const day = { reasonType: 'S' };
  expect(isBookable({ ...day, availablityType: 3 })).toBe(true);
  expect(isBookable({ ...day, availablityType: '0' })).toBe(true);
  expect(isBookable({ ...day, availablityType: 0 })).toBe(false);
  expect(isBookable({ ...day, availablityType: 1, reasonType: 'W' })).toBe(false);
  expect(isBookable({ ...day, availablityType: 1, reasonType: 'E' })).toBe(false);
});

test.each([
  ['GNWL12/WL5', true],
  ['GNWL12/RAC 2', false],
  ['RAC3/CNF', false],
  ['AVAILABLE-0012', false],
  ['WL9', true],
  ['', false],
])('the status "%s" waits: %s', (status, waits) => {
  expect(isWaitListed(status)).toBe(waits);
});
