/*
 * Answers a customer's request for one order. toReply turns the stored order into what the app
 * shows: it looks up the restaurant and customer by id, turns lines into menu lines and passes the
 * remaining fields on unchanged.
 */
import type { User } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';
import type { FoodOrder as FoodOrderDetails } from '@/features/checkout/types';
import { userRecord } from '../../core/accounts';
import { call } from '../../core/calls';
import { TOWN_CENTRE } from '../../core/places';
import { openState, restaurants } from '../restaurants/restaurants';
import { toMenuLine } from './lines';
import { type FoodOrder, orders } from './orders';
import { countFittingVouchers } from './prices';

call('GET /orders/getOrderByOrderId/:orderId', 'customer', ({ user, params }) =>
  toReply(orders.get(params.orderId, user.id)),
);

function toReply({
  userId,
  restaurantId,
  lines,
  deletedLines,
  destination,
  ...order
}: FoodOrder): FoodOrderDetails {
  const restaurant = restaurants.get(restaurantId, userId);
  const { id, name, address, lat, lng, rudStatusRestaurantClose } = restaurant;
  const { isOpen, closureType, formattedOpeningTime } = openState(restaurant);
  const customer = userRecord(userId);
  // The amount before discount and points, against which fitting vouchers are counted: 17.15
  // payable + 0 discount + 0.25 in points = 17.40.
  const charges = roundToSen(order.totalPayable + order.maxDiscountPrice + order.priceByRedeemedPoints);
  return {
    ...order,
    discounts: countFittingVouchers(restaurantId, charges, userId),
    restaurantInfo: {
      id,
      name,
      address,
      lat,
      lng,
      isOpen,
      closureType,
      formattedOpeningTime,
      rudStatusRestaurantClose,
    },
    userInfo: {
      name: customer.name,
      phoneNumber: customer.phoneNumber ?? '',
      profileUrl: customer.profileUrl ?? '',
      ...(destination ?? homeOf(customer)),
    },
    menuData: lines.map((line) => toMenuLine(line, userId)),
    deletedMenuData: deletedLines.map((line) => {
      const removed = toMenuLine(line, userId);
      // The line's total goes out under two names, price and commissionedPrice.
      return { ...removed, price: removed.commissionedPrice };
    }),
  };
}

/** The town's centre for customers without an address. */
function homeOf({ address, lat, lng }: User) {
  // Steps in when the order has no destination, as with carts and pickups. The ?? operator
  // replaces only missing values, so a coordinate of 0 stays.
  return { address: address ?? '', lat: lat ?? TOWN_CENTRE.lat, lng: lng ?? TOWN_CENTRE.lng };
}
