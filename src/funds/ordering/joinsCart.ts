import { notLoaded } from '../core/failureTexts';
import type { CartItem } from '../core/records';
import { investmentCart } from '../core/services/cart';
import type { Answer } from '../core/services/service';
import { store } from '../core/store/store';

/**
 * Whether lines that are wanted at once go into the cart first: what waits there is ordered together. They go nowhere
 * while the cart can't be loaded, or when it has their like. Of one refused with a code, what the program has counts.
 */
export async function joinsCart(like: {
  isIn: (cart: CartItem[]) => boolean;
  text: string;
}): Promise<Answer<boolean>> {
  const isKnown = (await investmentCart.need()) || investmentCart.failure?.ended === 'refused';
  if (!isKnown) return { ended: 'refused', text: notLoaded('cart') };
  const { cartItems: cart } = store.getState().cart;
  if (like.isIn(cart)) return { ended: 'refused', text: like.text };
  return { ended: 'done', result: cart.length > 0 };
}
