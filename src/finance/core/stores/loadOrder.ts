import type { LoadCount, Session } from '../session';
import type { SecureLoad } from './secureLoads';

/**
 * The place of a load among those of its kind, which can overlap. An answer gives way only to that of a
 * later load that is in the store; a failure counts only when no later load was asked for. What changes
 * something at the bank stands alone: how that ends is always told.
 */
export function loadOrder({ loads }: Session, { url, isSave }: SecureLoad) {
  const count: LoadCount = (!isSave && loads.get(url)) || { asked: 0, stored: 0 };
  if (!isSave) loads.set(url, count);
  count.asked += 1;
  const place = count.asked;
  return {
    isLatest: () => place === count.asked,
    mayStore: () => place > count.stored,
    stored() {
      count.stored = place;
    },
  };
}
