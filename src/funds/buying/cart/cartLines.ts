import type { CartItem } from '../../core/records';
import { categoryOf } from '../../core/transactionTypes';

const categories = ['Buy', 'Sell', 'Switch'] as const;

/** The tabs of a cart: one for each category of which it has lines. */
export const cartTabs = (cart: CartItem[]) =>
  categories
    .map(category => ({
      key: category,
      title: category,
      lines: cart.filter(item => categoryOf(item) === category),
    }))
    .filter(({ lines }) => lines.length > 0);
