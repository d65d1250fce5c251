import type { CuratedItem } from '../../core/stores/CuratedStore';

/** A group without a product has nothing to show. */
export function shownGroups(groups: readonly CuratedItem[] = []): CuratedItem[] {
  return groups.filter(({ productName }) => productName);
}
