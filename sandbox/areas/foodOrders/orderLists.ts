/*
 * Serves a customer's order list, with food orders and parcels mixed. Both kinds are joined,
 * filtered by isWanted and sorted before paging, so pages run across the two; a record then
 * becomes a row of its own kind.
 */
import type { FoodOrderSummary, OrderSummary } from '@/features/orders/types';
import { call, paged } from '../../core/calls';
import { newestFirst, readyDate } from '../../core/dates';
import { type Parcel, parcels } from '../parcels/parcels';
import { toSummary } from '../parcels/replies';
import { restaurants } from '../restaurants/restaurants';
import { type FoodOrder, orders } from './orders';

type Wanted = {
  /** "active_with_parcel", "history" or "history_food_parcel", "delivered" or "cancelled". */
  orderStatus: string;
  /** Both days included. */
  startDate: string | null;
  endDate: string | null;
};

/** Food and parcels, the newest first. Carts count as active and come last. */
call<Wanted>('POST /orders/getOrdersByCustomerId/:limit/:page', 'guest', ({ user, params, body }) => {
  // The comparison gives 1 when just the first is a cart, which puts it behind; when it gives 0,
  // the date decides.
  const found = [...orders.all(user.id), ...parcels.all(user.id)]
    .filter((order) => isWanted(order, body))
    .sort(
      (one, other) =>
        Number(one.status === 'local') - Number(other.status === 'local') || newestFirst(one, other),
    );
  return paged<FoodOrder | Parcel, OrderSummary>(found, params, (order) =>
    'trackingNumber' in order ? toParcelRow(order) : toFoodRow(order),
  );
});

function isWanted({ status, dateAdded }: FoodOrder | Parcel, wanted: Wanted): boolean {
  const { orderStatus, startDate, endDate } = wanted;
  // The first ten characters of an ISO date compare correctly as text, and cutting off the time
  // keeps an order from late on the end day in the list. An empty or null bound sets no limit.
  const day = dateAdded.slice(0, 10);
  if ((startDate && day < startDate) || (endDate && day > endDate)) return false;
  const hasEnded = status === 'delivered' || status === 'cancelled';
  if (orderStatus === 'active_with_parcel') return !hasEnded;
  // Both history filters share the prefix and take delivered and cancelled orders alike; other
  // values must equal the status.
  return hasEnded && (orderStatus.startsWith('history') || orderStatus === status);
}

/**
 * Without a destination the row shows the restaurant's address. totalItems counts pieces:
 * quantities 1, 2 and 2 make 5.
 */
function toFoodRow({ restaurantId, userId, lines, dateAdded, ...order }: FoodOrder): FoodOrderSummary {
  const restaurant = restaurants.get(restaurantId, userId);
  const { id, status, destination, totalPayable, isRated } = order;
  return {
    id,
    status,
    formattedDate: readyDate(dateAdded),
    imageURL: restaurant.profileUrl,
    restaurantId,
    restaurantName: restaurant.name,
    address: destination?.address ?? restaurant.address,
    totalPayable,
    totalItems: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    isRated,
  };
}

function toParcelRow(parcel: Parcel): OrderSummary {
  // The row's id is the order's, so the parcel's own id goes into parcelId.
  return { ...toSummary(parcel), typeOfOrder: 'parcel', id: parcel.orderId, parcelId: parcel.id };
}
