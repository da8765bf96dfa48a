import { useEffect, useEffectEvent } from 'react';
import { textOfLines } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { useCheckout } from '../../useCheckout';

/**
 * Lets the payment page close when the dishes change for which it was opened: another screen may have added one to
 * the cart.
 */
export function useConfirmedDishes(lines: OrderMenuLine[]) {
  const { confirmedDishes, choose } = useCheckout();
  const dishes = textOfLines(lines);
  const areChanged = confirmedDishes !== null && confirmedDishes !== dishes;
  const takeBack = useEffectEvent(() => choose({ confirmedDishes: null }));
  useEffect(() => {
    if (areChanged) takeBack();
  }, [areChanged]);
  return { confirmDishes: () => choose({ confirmedDishes: dishes }) };
}
