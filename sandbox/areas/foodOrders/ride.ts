import { setInterval } from 'node:timers/promises';
import { getAccount } from '../../core/accounts';
import { act, STEP_MS } from '../../core/otherSide';
import { pointAlong, wayBetween } from '../../core/roads';
import { restaurants } from '../restaurants/restaurants';
import { type FoodOrder, orders } from './orders';

/**
 * Moves the rider every second until the order takes its next step: to the restaurant, or from there to the customer.
 * `shareAt` tells how much of the way is done after so many seconds.
 */
export async function ride(order: FoodOrder, shareAt = (seconds: number) => (seconds * 1000) / STEP_MS) {
  const { id, userId, status, destination, riderInfo } = order;
  if (getAccount(userId).isOnCommand || !destination || !riderInfo) return;
  const restaurant = restaurants.get(order.restaurantId);
  const way =
    status === 'rider_accepted' ? wayBetween(riderInfo, restaurant) : wayBetween(restaurant, destination);

  let seconds = 0;
  for await (const _ of setInterval(1000, null, { ref: false })) {
    const current = orders.find(id);
    if (current?.status !== status || !current.riderInfo) return;
    seconds += 1;
    const { lat, lng } = pointAlong(way, shareAt(seconds));
    act(orders, id, { riderInfo: { ...current.riderInfo, lat, lng } });
  }
}
