import { expect, test } from 'vitest';
import { fundPrices, returnOver, tradingDays } from './prices';
import { schemesAt } from './schemes';

test.each(['2027-01-12', '2027-01-17', '2028-02-29'])(
  'on %s the prices of a fund bring what its list says',
  day => {
    const now = new Date(`${day}T10:00:00+05:30`);
    for (const scheme of schemesAt(now).filter(one => one.Amficode)) {
      const rows = fundPrices(scheme, now);
      expect(rows.at(-1)?.price).toBe(scheme.LatestNAV);
      for (const years of [1, 3, 5] as const) {
        const listed = Number(scheme[`SCHEME_RETURNS_${years}_YEAR`]);
        expect(returnOver(rows, tradingDays(12 * years))).toBeCloseTo(listed, 1);
      }
    }
  },
);
