import { tell } from '../../core/endings';
import { goHome } from '../../core/navigation';
import type { PaidEnds } from '../../core/paid';

/** The classic pages tell a payment in an alert, which leads home. */
export const classicEnds: PaidEnds = {
  result: () => tell('Success', 'Payment Processed successfully', goHome),
};
