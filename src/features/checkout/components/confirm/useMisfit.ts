import { useEffect, useEffectEvent, useState } from 'react';
import type { TimeSlot } from '@/core/store/records';
import { showError } from '@/core/utils/showError';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { isLater } from '../../foodBasket';
import type { OrderRestaurant } from '../../types';
import { useCheckout } from '../../useCheckout';
import { useTakeBack } from '../../useTakeBack';
import { useIsTimeGone } from '../delivery/scheduledDays';

/**
 * Why the restaurant cannot take the order as it was chosen. Restaurant, times and dishes are loaded again before a
 * payment and after a refused order. If they no longer fit, the next payment would be refused too: then the
 * confirmation comes back to the front, and keeps the customer until the problem is solved.
 */
export function useMisfit(
  { id, closureType, isOpen }: OrderRestaurant,
  outdated: OrderMenuLine[],
): string | null {
  const takeBack = useTakeBack();
  const isTimeGone = useIsTimeGone(id);
  const { isUnderWay, scheduledTime } = useCheckout();
  /** Otherwise the checkout tells the same before it takes a payment. */
  const [isHeld, setIsHeld] = useState(false);
  const problem = isUnderWay ? problemOf({ closureType, isOpen, isTimeGone, scheduledTime, outdated }) : null;

  const hold = useEffectEvent((text: string) => {
    if (takeBack(() => showError(text, { title: 'Zavito', visibleFor: 5000 }))) setIsHeld(true);
  });
  useEffect(() => {
    if (problem) hold(problem);
  }, [problem]);
  return isHeld || isTimeGone || outdated.length > 0 ? problem : null;
}

type Choice = Pick<OrderRestaurant, 'closureType' | 'isOpen'> & {
  isTimeGone: boolean;
  scheduledTime: TimeSlot | null;
  outdated: OrderMenuLine[];
};

function problemOf({ closureType, isOpen, isTimeGone, scheduledTime, outdated }: Choice): string | null {
  if (closureType === 'close_until_reopen') return 'The restaurant is not accepting orders at the moment.';
  if (isTimeGone) return 'This time is no longer available. Please choose another one.';
  if (outdated.length) {
    const names = [...new Set(outdated.map(({ menuName }) => menuName))].join(', ');
    return `The options of ${names} have changed. Please tap the dish and choose again.`;
  }
  if (isOpen === 0 && !isLater(scheduledTime)) return 'The restaurant is closed now. Please choose a time.';
  return null;
}
