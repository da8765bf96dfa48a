/*
 * Tells when restaurants open: the hours of a week, a check before ordering, and the times for
 * scheduled orders. All of it comes from `opensAt` and `closesAt` of the restaurant, together with
 * one day of rest that all restaurants share. Days and slots are reckoned in UTC throughout.
 */
import { formatTime } from '@/core/utils/times';
import type { RestaurantAboutInfo } from '@/features/restaurant/types';
import { call } from '../../core/calls';
import { daysFromNow } from '../../core/dates';
import { type Restaurant, restaurants } from './restaurants';

/**
 * Starts with Sunday because the index is compared with `getUTCDay`, where Sunday is 0.
 */
const WEEK = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
const SLOT_MS = 30 * 60_000;
/**
 * An order needs this much time before its slot, so slots that start sooner are left out.
 */
const KITCHEN_MS = 45 * 60_000;

/** Restaurants are closed one day a week, which never falls on today or tomorrow. */
const restDay = weekdayOf(daysFromNow(2));

function weekdayOf(date: string): number {
  return new Date(date).getUTCDay();
}

call('POST /restaurantsOpeningHours/getAllByRestId/:restaurantId', 'guest', ({ user, params }) => {
  const { address, lat, lng, opensAt, closesAt } = restaurants.get(params.restaurantId, user.id);
  const today = weekdayOf(daysFromNow(0));
  // The day of rest keeps its usual hours; only `isClosed` tells it apart.
  const records = WEEK.map((dayOfWeek, weekday) => ({
    id: weekday + 1,
    dayOfWeek,
    openingTime: opensAt,
    closingTime: closesAt,
    isClosed: Number(weekday === restDay),
    isCurrentDay: Number(weekday === today),
  }));
  return { restInf: { address, lat, lng }, records } satisfies RestaurantAboutInfo;
});

call<{ restId: number }>('POST /restaurant/checkIsClosed', 'guest', ({ user, body }) => {
  const { isOpen, canSelfPickup, opensAt, closesAt, formattedOpeningTime } = restaurants.get(
    body.restId,
    user.id,
  );
  return {
    isOpen,
    canSelfPickup,
    openingTime: formattedOpeningTime ?? formatTime(opensAt),
    closingTime: formatTime(closesAt),
  };
});

call('GET /restaurant/scheduled/time/intervals/:restaurantId', 'guest', ({ user, params }) =>
  scheduledDays(restaurants.get(params.restaurantId, user.id)),
);

/** Times for scheduled orders, today and on the next four days. */
export function scheduledDays({ opensAt, closesAt }: Restaurant) {
  return [0, 1, 2, 3, 4].map((days) => {
    // A date without a time is read as midnight UTC, so `weekdayOf` gets the right day from the
    // label.
    const dateLabel = daysFromNow(days).slice(0, 10);
    const isResting = weekdayOf(dateLabel) === restDay;
    // A day of rest stays in the list, with no slots.
    return {
      dateLabel,
      isToday: Number(days === 0),
      timeSlots: isResting ? [] : slotsBetween(`${dateLabel}T${opensAt}Z`, `${dateLabel}T${closesAt}Z`),
    };
  });
}

/**
 * Hours from 10:00 to 11:30 give 10:00, 10:30 and 11:00; closing time itself is no slot. At 09:50
 * the earliest start is 10:35, which leaves only 11:00.
 */
function slotsBetween(opening: string, closing: string) {
  const slots: { timeSlot: string; slotISODate: string }[] = [];
  const earliest = Date.now() + KITCHEN_MS;
  for (let time = Date.parse(opening); time < Date.parse(closing); time += SLOT_MS) {
    const slotISODate = new Date(time).toISOString();
    // Cutting off the first 11 characters leaves the time without the date, such as
    // "10:30:00.000Z".
    if (time >= earliest) slots.push({ timeSlot: formatTime(slotISODate.slice(11)), slotISODate });
  }
  return slots;
}
