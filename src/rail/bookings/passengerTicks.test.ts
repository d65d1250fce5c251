import { expect, test } from 'vitest';
import {
  cancellationTicks,
  nobody,
  type TickRules,
  tdrTicks,
  toggleSelect,
  toggleSelectAll,
} from './passengerTicks';
import { readTicketPassenger } from './tickets';

const passengers = ['CNF', 'CAN', 'CNF'].map(currentStatus =>
  readTicketPassenger({ currentStatus }),
);

/** What is ticked after "Select All", after one tick was taken away, and after "Select All" again. */
function ticksOf(rules: TickRules): string[] {
  const all = toggleSelectAll({ passengers: nobody, selectedAll: false }, passengers, rules);
  const fewer = toggleSelect(all, 0, rules);
  const again = toggleSelectAll(fewer, passengers, rules);
  return [all, fewer, again].map(ticks => ticks.passengers);
}

test('all can be ticked: for a cancellation those who still travel, for a TDR everybody', () => {
  expect(ticksOf(cancellationTicks)).toEqual(['YNYNNN', 'NNYNNN', 'YNYNNN']);
  expect(ticksOf(tdrTicks)).toEqual(['YYYNNN', 'NYYNNN', 'NNNNNN']);
});
