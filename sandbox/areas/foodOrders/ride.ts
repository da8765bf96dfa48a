import { setInterval } from 'node:timers/promises';
import { getAccount } from '../../core/accounts';
import { act, STEP_MS } from '../../core/otherSide';
import type { Point } from '../../core/places';
import { pointAlong, wayBetween } from '../../core/roads';
import { restaurants } from '../restaurants/restaurants';
import { type FoodOrder, orders } from './orders';

type Way = Pick<FoodOrder, 'userId' | 'restaurantId' | 'destination'>;

/** Riders start close to the restaurant, already past it. */
const START = 0.6;

/** A point between restaurant and customer. `share` runs from 0 to 1. */
export function placeOnWay({ userId, restaurantId, destination }: Way, share = START): Point {
  const restaurant = restaurants.get(restaurantId, userId);
  return pointAlong(wayBetween(restaurant, destination ?? restaurant), share);
}

/**
 * Moves the rider every second until the order's next step: back to the restaurant, or on to the customer.
 */
export async function ride(order: FoodOrder, shareAt = paceTo(order.status)): Promise<void> {
  const { id, userId, status } = order;
  if (getAccount(userId).isOnCommand) return;
  let seconds = 0;
  for await (const _ of setInterval(1000, null, { ref: false })) {
    const current = orders.find(id);
    if (current?.status !== status || !current.riderInfo) return;
    seconds += 1;
    act(orders, id, { riderInfo: { ...current.riderInfo, ...placeOnWay(order, shareAt(seconds)) } });
  }
}

function paceTo(status: string): (seconds: number) => number {
  const done = (seconds: number) => Math.min(1, (seconds * 1000) / STEP_MS);
  return status === 'rider_accepted' ? (seconds) => START * (1 - done(seconds)) : done;
}
