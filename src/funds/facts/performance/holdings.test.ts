/*
 * Checks the sums by asset class, the sorting and paging of holdings, and the window of page
 * numbers.
 */
import { expect, test } from 'vitest';
import { assetClasses, holdingPages, shownPages } from './holdings';

const holding = (name: string, asset: string, weight: string | number) => ({
  name,
  asset,
  rating: '',
  weight,
});

test('weights count as numbers, also where they come as texts', () => {
  const held = [
    holding('A', 'Equity', '9.5'),
    holding('B', 'Cash', 2),
    holding('C', 'Equity', '12.5'),
  ];
  expect(assetClasses(held)).toEqual([
    { name: 'Equity', data: [22] },
    { name: 'Cash', data: [2] },
  ]);
  // Compared as texts, "9.5" would come before "12.5" in falling order; C before A shows that
  // numbers are compared.
  const names = (order: 'asc' | 'desc') => holdingPages(held, order)[0]?.map(({ name }) => name);
  expect(names('desc')).toEqual(['C', 'A', 'B']);
  expect(names('asc')).toEqual(['B', 'A', 'C']);
});

test('holdings come in pages of ten, and the page numbers move on when the customer leaves them', () => {
  const pagesOf = (count: number) =>
    holdingPages(new Array(count).fill(holding('A', 'Equity', 1)), 'desc').length;
  expect([0, 10, 21, 40].map(pagesOf)).toEqual([0, 1, 3, 4]);

  // Carried from call to call, as the table does with its state. Leaving 1, 2, 3 for page 4 gives
  // 4 alone, since 5 and 6 exceed the count.
  let shown = shownPages([], 1, 4);
  const seen = [2, 3, 4, 3, 2].map(page => {
    shown = shownPages(shown, page, 4);
    return shown;
  });
  expect(seen).toEqual([[1, 2, 3], [1, 2, 3], [4], [3, 4], [2, 3, 4]]);
});
