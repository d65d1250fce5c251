import type { CancelReasons } from '../core/records';

/** Offered when the operator names none. */
const usualReasons = [
  'Expected a shorter wait time',
  'Unable to contact driver',
  'Driver denied duty',
  'Cab is not moving in my direction',
  'My reason is not listed',
];

/** Why a cab of this kind can be cancelled. What is missing is as for a "mini". */
export function getCategoryCancellationReasons(lists: CancelReasons, category: string): string[] {
  return [lists[category], lists.mini].find(list => list?.length) ?? usualReasons;
}
