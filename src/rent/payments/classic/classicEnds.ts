import { tell } from '../../core/endings';
import type { PaidEnds } from '../../core/paid';

/** The classic pages tell a payment in an alert, which leads home. */
export function classicEnds(home: () => void): PaidEnds {
  return { home, result: () => tell('Success', 'Payment Processed successfully', home) };
}
