import { expect, test } from 'vitest';
import { townHall } from '../maps/city';
import { findPlaces } from '../maps/places';
import { lengthOf, routeBetween } from '../maps/routes';
import { createRide, progressOf, trackReply } from './rides';

const [museum = { ...townHall, address: '' }] = findPlaces('museum');
const bookedAt = Date.parse('2027-01-12T10:00:00+05:30');
const after = (seconds: number) => new Date(bookedAt + 1000 * seconds);

function ride(category: string) {
  const pickup = { ...townHall, address: 'Town Hall' };
  return createRide({ category, pickup, drop: museum, fare: 90, bookedAt });
}

test.each([
  ['mini', ['ALLOTMENT_PENDING', 'CALL_DRIVER', 'CLIENT_LOCATED', 'IN_PROGRESS', 'COMPLETED']],
  ['bike', ['ALLOTMENT_PENDING', 'ALLOTMENT_PENDING', 'ALLOTMENT_PENDING', 'ALLOTMENT_FAILED']],
])('a ride by %s goes its way by the clock', (category, states) => {
  const booked = ride(category);
  const seconds = [5, 20, 60, 95, 600];
  expect(states.map((_, index) => progressOf(booked, after(seconds[index] ?? 0)).status)).toEqual(
    states,
  );
});

test('the car comes nearer to the drop, along the streets', () => {
  const booked = ride('mini');
  const metresLeft = [75, 95, 115, 135].map(seconds => {
    const { driver_lat, driver_lng } = trackReply(booked, after(seconds)) as Record<string, number>;
    const car = { latitude: driver_lat ?? 0, longitude: driver_lng ?? 0 };
    return lengthOf(routeBetween(car, museum));
  });
  expect(metresLeft).toEqual([...metresLeft].sort((one, other) => other - one));
  expect(metresLeft.at(-1)).toBeLessThan(150);
});
