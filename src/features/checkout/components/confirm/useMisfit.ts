import { useEffect, useEffectEvent, useState } from 'react';
import type { TimeSlot } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { useComeBack } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { isLater } from '../../foodBasket';
import type { OrderRestaurant } from '../../types';
import { useIsTimeGone } from '../delivery/scheduledDays';

/**
 * Why the restaurant cannot take the order at the chosen time. Restaurant and times are loaded again after a
 * refused order. If they no longer fit, the next payment would be refused too: then the confirmation comes back to
 * the front, and keeps the customer until the problem is solved.
 */
export function useMisfit({ id, closureType, isOpen }: OrderRestaurant): string | null {
  const comeBack = useComeBack();
  const isTimeGone = useIsTimeGone(id);
  const { restaurantId, scheduledTime } = useAppSelector(({ checkout }) => checkout);
  /** Otherwise the checkout tells the same before it takes a payment. */
  const [isHeld, setIsHeld] = useState(false);

  // Placing the order clears the checkout.
  const isPlaced = restaurantId === null;
  const problem = isPlaced ? null : problemOf({ closureType, isOpen, isTimeGone, scheduledTime });

  const hold = useEffectEvent((text: string) => {
    if (!comeBack()) return;
    setIsHeld(true);
    showToast('error', 'Zavito', text, 5000);
  });
  useEffect(() => {
    if (problem) hold(problem);
  }, [problem]);
  return isHeld || isTimeGone ? problem : null;
}

type Choice = Pick<OrderRestaurant, 'closureType' | 'isOpen'> & {
  isTimeGone: boolean;
  scheduledTime: TimeSlot | null;
};

function problemOf({ closureType, isOpen, isTimeGone, scheduledTime }: Choice): string | null {
  if (closureType === 'close_until_reopen') return 'The restaurant is not accepting orders at the moment.';
  if (isTimeGone) return 'This time is no longer available. Please choose another one.';
  if (isOpen === 0 && !isLater(scheduledTime)) return 'The restaurant is closed now. Please choose a time.';
  return null;
}
