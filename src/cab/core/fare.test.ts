import { expect, test } from 'vitest';
import { fareOf } from './fare';
import { readProducts } from './records';

const offers = {
  upfront: { upfront: { fare: 120.4, fare_id: 'F1' }, amount_min: 90, amount_max: 300 },
  'upfront of nothing': {
    upfront: { fare: 0, fare_id: 'F1' },
    amount_min: 150.6,
    amount_max: 180.5,
  },
  range: { amount_min: '150.6', amount_max: '180.5' },
  'half a rupee': { amount_min: 99.5, amount_max: 100.5 },
  'no figures': { amount_max: 'unknown' },
};

test.each([
  ['upfront', [50, 25], { minimum: 120, total: 195, charges: 75, fareId: 'F1' }],
  ['upfront of nothing', [], { minimum: 151, total: 181, charges: 0, fareId: '' }],
  ['range', [], { minimum: 151, total: 181, charges: 0, fareId: '' }],
  ['half a rupee', [0.4], { minimum: 100, total: 101, charges: 0.4, fareId: '' }],
  ['no figures', [50], { minimum: 0, total: 50, charges: 50, fareId: '' }],
] as const)('a fare with %s and the charges %j', (offer, charges, fare) => {
  const products = readProducts({
    categories: [],
    ride_estimate: [{ category: 'mini', ...offers[offer] }],
    previous_cancellation_charges: charges.map(amount => ({ amount })),
  });
  const { rideEstimates = {}, previousCharges = 0 } = products ?? {};
  expect(fareOf({ estimate: rideEstimates.mini, previousCharges })).toMatchObject(fare);
});

test('explained, a fare keeps its paise', () => {
  const estimate = { category: 'mini', amount_min: 150.6, amount_max: 180.5 };
  const fare = fareOf({ estimate, previousCharges: 0 }, true);
  expect(fare).toMatchObject({ minimum: 150.6, ride: 180.5, total: 180.5 });
});
