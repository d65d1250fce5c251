import { expect, test } from 'vitest';
import { barShares } from './barShares';

test.each([
  [{ paidAmount: 3000, unpaidAmount: 1000, totalAmount: 4000 }, [3000, 1000]],
  [{ paidAmount: 3000, unpaidAmount: 1000, totalAmount: 0 }, [3000, 1000]],
  [{ paidAmount: 3000, unpaidAmount: 0, totalAmount: 3000 }, [3000, 0]],
  [{ paidAmount: 0, unpaidAmount: 0, totalAmount: 0 }, [0, 1]],
])('a bar shows paid against unpaid, whatever their total: %o', (figures, shares) => {
  expect(barShares(figures)).toEqual(shares);
});
