import { useEffect, useState } from 'react';
import { sayAloud } from '../../common/sayAloud';
import type { FundData } from '../core/orderLines';
import { saveInvestmentCart } from '../core/services/cart';
import { useBank } from '../core/useBank';

/** For who stays outside the cart: others see its number grow. */
export const sayAdded = () => sayAloud('Added to the cart');

/** A request that is answered sooner shows no loader. */
const PATIENCE = 200;

/**
 * Adds lines to the cart, changes and deletes them. Several can be on their way at once, so the press that starts them
 * has the lock: `press` of `useBank`.
 *
 *     const { add, isLoading } = useAddToCart();
 *
 *     const addAll = () => press(async () => {
 *       const answers = await Promise.all(lines.map(add));
 *       …
 *     });
 */
export function useAddToCart() {
  const { submit, isBusy } = useBank();
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setIsLoading(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLoading(false);
    };
  }, [isBusy]);

  const add = (line: FundData) => submit(saveInvestmentCart(line));

  return { add, isLoading };
}
