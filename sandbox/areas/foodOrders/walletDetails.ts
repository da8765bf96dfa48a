/*
 * Registers how the wallet describes a food order: the order and its restaurant are looked up for
 * the user and joined into one record of names, lines and price parts.
 */
import { restaurants } from '../restaurants/restaurants';
import { describeOrders } from '../wallet/orderDetails';
import { toMenuLine } from './lines';
import { orders } from './orders';

describeOrders('food', (orderId, userId) => {
  const order = orders.get(orderId, userId);
  const { name, profileUrl } = restaurants.get(order.restaurantId, userId);
  // The voucher's saving is stored in the order as `maxDiscountPrice`. `deliveredBy` stays
  // undefined while the order has no rider.
  return {
    restaurantName: name,
    restaurantProfileUrl: profileUrl,
    menuData: order.lines.map((line) => toMenuLine(line, userId)),
    deletedMenuData: order.deletedLines.map((line) => toMenuLine(line, userId)),
    orderPrice: order.totalMenuItem,
    cutleryPrice: order.cutleryPrice,
    minCartDiff: order.minCartDiff,
    deliveryCharges: order.deliveryCharges,
    riderTip: order.riderTip,
    priceByRedeemedPoints: order.priceByRedeemedPoints,
    savedPrice: order.maxDiscountPrice,
    totalPayable: order.totalPayable,
    deliveredAt: order.deliveredAt,
    deliveredBy: order.riderInfo?.name,
    paymentMethodName: order.paymentMethodName,
  };
});
