import { useEffect, useEffectEvent, useState } from 'react';
import { textOfLines } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { useCheckout } from '../../useCheckout';

/**
 * Lets the payment page close when the dishes change for which it was opened: another screen may have added one to
 * the cart. A second confirmation of the same cart may not have loaded them yet, and leaves them alone.
 */
export function useConfirmedDishes(lines: OrderMenuLine[]) {
  const { confirmedDishes, choose } = useCheckout();
  const dishes = textOfLines(lines);
  const [confirmedHere, setConfirmedHere] = useState<string | null>(null);
  const areChanged =
    confirmedDishes !== null && confirmedDishes === confirmedHere && confirmedDishes !== dishes;
  const takeBack = useEffectEvent(() => choose({ confirmedDishes: null }));
  useEffect(() => {
    if (areChanged) takeBack();
  }, [areChanged]);
  function confirmDishes() {
    setConfirmedHere(dishes);
    choose({ confirmedDishes: dishes });
  }
  return { confirmDishes };
}
