import { notLoaded } from '../core/failureTexts';
import type { CartItem } from '../core/records';
import { investmentCart } from '../core/services/cart';
import type { Answer } from '../core/services/service';
import { store } from '../core/store/store';

/**
 * Whether lines that are wanted at once go into the cart first: what waits there is ordered together. They go nowhere
 * while the cart can't be loaded, or when it has their like. A bank may answer an empty cart with a code: then what the
 * program has of it counts, or nobody could sell before he has put something there.
 */
export async function joinsCart(like: {
  isIn: (cart: CartItem[]) => boolean;
  text: string;
}): Promise<Answer<boolean>> {
  const known = await investmentCart.need();
  const isRefused = investmentCart.failure?.ended === 'refused';
  const cart = known ?? (isRefused ? store.getState().cart.cartItems : undefined);
  if (!cart) return { ended: 'refused', text: notLoaded('cart') };
  if (like.isIn(cart)) return { ended: 'refused', text: like.text };
  return { ended: 'done', result: cart.length > 0 };
}
