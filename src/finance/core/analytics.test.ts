import { expect, test } from 'vitest';
import { eventLabelCase } from './analytics';

test.each([
  ['AVAIL EXCLUSIVE OFFERS', 'Avail_Exclusive_Offers'],
  ['SAVE & INVEST', 'Save_&_Invest'],
  ['home-loan  offers', 'Home-Loan_Offers'],
  [undefined, ''],
])('"%s" is reported as "%s"', (text, label) => {
  expect(eventLabelCase(text)).toBe(label);
});
