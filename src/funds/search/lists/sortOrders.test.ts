import { expect, test } from 'vitest';
import { readScheme } from '../../core/records';
import { fundsNamed } from '../fundsNamed';
import { inOrder, type SortValue } from './sortOrders';

const funds = [
  { SCM_SCHEME_NAME: 'aim Fund (G)', SCHEME_RETURNS_1_YEAR: '9.5', ValueResearchRating: '3' },
  { SCM_SCHEME_NAME: 'Zed Fund', SCHEME_RETURNS_1_YEAR: 12.5, ValueResearchRating: 4 },
  { SCM_SCHEME_NAME: 'Young Fund' },
  { SCM_SCHEME_NAME: 'Bay Fund', SCHEME_RETURNS_1_YEAR: 11, ValueResearchRating: 5 },
].map(fund => readScheme(fund));

test('funds come in the order that the customer chose, those without its figure last', () => {
  const orders: Partial<Record<SortValue, string>> = {
    alphabetical: 'Bay Young Zed aim',
    rating: 'Bay Zed aim Young',
    return1yr: 'Zed Bay aim Young',
    recommended: 'Zed Bay',
  };
  for (const [value, names] of Object.entries(orders)) {
    const sorted = inOrder(funds, value as SortValue);
    expect(sorted.map(fund => fund.SCM_SCHEME_NAME.split(' ')[0]).join(' '), value).toBe(names);
  }
});

test('a text finds the names that contain it as it stands, from its third character on', () => {
  const found = (text: string) => fundsNamed(text, funds).length;
  expect([found('(g)'), found('.*d'), found('BAY'), found('zq')]).toEqual([1, 0, 1, 4]);
});
