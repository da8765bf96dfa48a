import { queryOptions, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import type { Checkout } from '@/core/store/checkoutSlice';
import type { TimeSlot } from '@/core/store/records';
import { path } from '@/core/utils/path';
import { isLater } from '../../foodBasket';
import { useCheckout } from '../../useCheckout';

type ScheduleDay = { dateLabel?: string | null; isToday?: number | null; timeSlots?: TimeSlot[] | null };

/** A day for which a restaurant takes orders. */
export type Day = {
  /** Identifies the chosen day. */
  key: string;
  date?: string | null;
  isToday: boolean;
  slots: TimeSlot[];
};

/** Times pass, so they are loaded again each time. */
export const scheduledDaysQuery = (restaurantId: number) =>
  queryOptions({
    queryKey: cacheKeys.scheduledDays(restaurantId),
    async queryFn() {
      const { data } = await get<ScheduleDay[]>(path`/restaurant/scheduled/time/intervals/${restaurantId}`);
      if (!data) throw new Error('The reply has no days.');
      return data.map(toDay);
    },
    gcTime: 0,
  });

function toDay({ dateLabel, isToday, timeSlots }: ScheduleDay, index: number): Day {
  const slots = timeSlots ?? [];
  const date = dateLabel || slots[0]?.slotISODate;
  // No date can be read from the second key.
  return { key: date ?? `fallback-x${index}`, date, isToday: isToday === 1, slots };
}

export type ChosenTime = Pick<Checkout, 'scheduledDate' | 'scheduledTime'>;

/** Whether the restaurant has stopped offering the time that the customer has chosen. */
export function isTimeGone(days: Day[], { scheduledDate, scheduledTime }: ChosenTime): boolean {
  if (!isLater(scheduledTime)) return false;
  const day = days.find(({ key }) => key === scheduledDate);
  return !day?.slots.some(({ timeSlot }) => timeSlot === scheduledTime.timeSlot);
}

export function useIsTimeGone(restaurantId: number): boolean {
  const chosen = useCheckout();
  const { data: days } = useQuery({
    ...scheduledDaysQuery(restaurantId),
    enabled: isLater(chosen.scheduledTime),
  });
  return days !== undefined && isTimeGone(days, chosen);
}
