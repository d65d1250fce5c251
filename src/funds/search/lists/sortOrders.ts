import { getTopRatedData, highestFirst } from '../../core/fundLists';
import type { SchemeRecord } from '../../core/records';

/** The orders in which a list of funds can be read. */
const orders = {
  alphabetical: { label: 'Alphabetical', sort: byName },
  rating: { label: 'Ratings', sort: funds => highestFirst(funds, 'ValueResearchRating') },
  return1yr: { label: 'Return(1 Yr)', sort: funds => highestFirst(funds, 'SCHEME_RETURNS_1_YEAR') },
  return3yr: { label: 'Return(3 Yr)', sort: funds => highestFirst(funds, 'SCHEME_RETURNS_3_YEAR') },
  return5yr: { label: 'Return(5 Yr)', sort: funds => highestFirst(funds, 'SCHEME_RETURNS_5_YEAR') },
  recommended: { label: 'Recommended', sort: getTopRatedData },
} satisfies Record<string, { label: string; sort: (funds: SchemeRecord[]) => SchemeRecord[] }>;

export type SortValue = keyof typeof orders;

/** What a list offers, and how it comes. */
export const sortSets: Record<'funds' | 'topRated', { offered: SortValue[]; usual: SortValue }> = {
  funds: {
    offered: ['alphabetical', 'rating', 'return1yr', 'return3yr', 'return5yr'],
    usual: 'return3yr',
  },
  topRated: {
    offered: ['alphabetical', 'return1yr', 'return3yr', 'return5yr', 'recommended'],
    usual: 'recommended',
  },
};

export const sortLabel = (value: SortValue) => orders[value].label;

export const inOrder = (funds: SchemeRecord[], value: SortValue) => orders[value].sort(funds);

/** By the codes of the letters: capitals come before small ones. */
function byName(funds: SchemeRecord[]): SchemeRecord[] {
  return [...funds].sort((one, other) => {
    if (one.SCM_SCHEME_NAME === other.SCM_SCHEME_NAME) return 0;
    return one.SCM_SCHEME_NAME < other.SCM_SCHEME_NAME ? -1 : 1;
  });
}
