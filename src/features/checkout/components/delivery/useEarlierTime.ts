import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { clockTime, formatDate } from '@/core/utils/times';
import type { FoodOrder } from '../../types';
import { useCheckout } from '../../useCheckout';
import { type ChosenTime, type Day, scheduledDaysQuery } from './scheduledDays';

/**
 * Chooses the time of an earlier order again if it still lies ahead, so that nobody gets tomorrow's food now. Returns
 * whether the confirmation can open.
 */
export function useEarlierTime(order: FoodOrder | null | undefined): boolean {
  const { isUnderWay, scheduledTime, choose } = useCheckout();
  const time = order?.scheduledTime ?? '';
  const isToChoose = isUnderWay && !scheduledTime && clockTime(time) > Date.now();
  const { data: days = [], isPending } = useQuery({
    ...scheduledDaysQuery(order?.restaurantInfo.id ?? 0),
    enabled: isToChoose,
  });
  const chooseAgain = useEffectEvent(() => choose(slotAt(days, time)));
  useEffect(() => {
    if (isToChoose && !isPending) chooseAgain();
  }, [isToChoose, isPending]);
  return !isToChoose;
}

/** The confirmation asks for another time if this one is no longer offered. */
function slotAt(days: Day[], time: string): ChosenTime {
  for (const { key, slots } of days) {
    const slot = slots.find(({ fullDate, slotISODate }) => fullDate === time || slotISODate === time);
    if (slot) return { scheduledDate: key, scheduledTime: slot };
  }
  const slot = { timeSlot: formatDate(time, 'h:mm a'), slotISODate: time };
  return { scheduledDate: time.slice(0, 10), scheduledTime: slot };
}
