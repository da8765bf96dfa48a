import { call, paged } from '../../core/calls';
import { readyDate } from '../../core/dates';
import { restaurants } from '../restaurants/restaurants';
import { type FoodOrder, orders } from './orders';

type ListStatus = 'active_with_parcel' | 'history_food_parcel' | 'history' | 'delivered' | 'cancelled';

/** Newest first. Dates are days, the last one included. */
call<{ orderStatus: ListStatus; startDate: string | null; endDate: string | null }>(
  'POST /orders/getOrdersByCustomerId/:limit/:page',
  'guest',
  ({ user, params, body: { orderStatus, startDate, endDate } }) => {
    const isListed = (order: FoodOrder) => {
      const hasEnded = order.status === 'delivered' || order.status === 'cancelled';
      if (orderStatus === 'active_with_parcel') return !hasEnded;
      return hasEnded && (orderStatus.startsWith('history') || orderStatus === order.status);
    };
    const found = orders
      .all(user.id)
      .filter(isListed)
      .filter(
        ({ dateAdded }) =>
          (!startDate || dateAdded >= startDate) && (!endDate || dateAdded.slice(0, 10) <= endDate),
      )
      .sort((one, other) => other.dateAdded.localeCompare(one.dateAdded));
    return paged(found, params, toRow);
  },
);

function toRow({ id, status, dateAdded, restaurantId, userId, totalPayable, isRated, lines }: FoodOrder) {
  const { name: restaurantName, profileUrl: imageURL, address } = restaurants.get(restaurantId, userId);
  const totalItems = lines.reduce((sum, { quantity }) => sum + quantity, 0);
  const formattedDate = readyDate(dateAdded);
  return {
    id,
    status,
    formattedDate,
    imageURL,
    restaurantId,
    restaurantName,
    address,
    totalPayable,
    totalItems,
    isRated,
  };
}
