/*
 * Checks which events offerClickEvents makes of a press, given the offer and the place where it
 * stood.
 */
import { expect, test } from 'vitest';
import { offerClickEvents } from './offerEvents';

// In a group, the group's name becomes the action and the product the label; on a landing page the
// heading becomes the label. An empty place yields no events.
test.each([
  [
    { productName: 'Car loan' },
    { productName: 'AVAIL EXCLUSIVE OFFERS', fromWhere: 'Relationship' },
    ['AvailExclusiverOffer Avail_Exclusive_Offers_Click Car_Loan'],
  ],
  [
    { productName: 'Index funds' },
    { productName: 'INVESTMENTS' },
    ['Curated_For_You Investments_Click Index_Funds'],
  ],
  [
    { heading: 'Let it grow' },
    { fromWhere: 'budgetLanding' },
    ['Budget_Analyzer Budget Let_It_Grow_Click'],
  ],
  [
    { heading: 'Let it grow' },
    { fromWhere: 'investmentLanding' },
    ['Budget_Analyzer Investment Let_It_Grow_Click'],
  ],
  [{ heading: 'Let it grow' }, {}, []],
])('a press on %o at %o is reported as %o', (offer, place, reported) => {
  // Comparing whole arrays also catches surplus events.
  const events = offerClickEvents(offer, place);
  expect(events.map(one => `${one.EventCategory} ${one.EventAction} ${one.EventLabel}`)).toEqual(
    reported,
  );
});
