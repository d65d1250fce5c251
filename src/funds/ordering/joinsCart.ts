import { notLoaded } from '../core/failureTexts';
import type { FundData } from '../core/orderLines';
import type { CartItem } from '../core/records';
import { cartBeside, isOwnLine } from '../core/services/cart';
import type { Answer } from '../core/services/service';

/**
 * Whether lines that are wanted at once go into the cart first: what waits there is ordered together. They go nowhere
 * while the cart can't be loaded, or when it has their like.
 */
export async function joinsCart(
  lines: FundData[],
  like?: { isIn: (cart: CartItem[]) => boolean; text: string },
): Promise<Answer<boolean>> {
  const cart = await cartBeside(lines);
  if (!cart) return { ended: 'refused', text: notLoaded('cart') };
  const others = cart.filter(waiting => !lines.some(line => isOwnLine(waiting, line)));
  if (like?.isIn(others)) return { ended: 'refused', text: like.text };
  return { ended: 'done', result: cart.length > 0 };
}
