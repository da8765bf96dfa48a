/*
 * Turns a checkout payload into a stored, paid order. The payload is wrapped as an offer whose
 * price step checks it and whose make step pays and writes the record. Direct placement hands that
 * offer to `sell`, while online banking gets the same offer builder at import time. A cart becomes
 * the order under its own id, and otherwise a new record is added.
 */
import type { FoodOrderPayload } from '@/features/checkout/types';
import { done } from '../../core/calls';
import { readyDate } from '../../core/dates';
import { awaitOtherSide } from '../../core/otherSide';
import { newId } from '../../core/records';
import { type Refusal, refuse } from '../../core/refusals';
import { addresses } from '../addresses/addresses';
import { claimPayment, type Offer, ONLINE, sell } from '../cardPayments';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import { changePoints } from '../rewards/points';
import { methodName, payOrder } from '../wallet/payments';
import { getCart } from './carts';
import { checkOrder } from './checkOrder';
import { afterStep } from './lifecycle';
import { type FoodOrder, notPlacedYet, orders } from './orders';
import { aboutOrder } from './payments';
import { priceFood } from './prices';

sellAtBank('food', offerOrder);

/** Places a cart or, without a cart in the payload, the dishes of an earlier order. */
export function placeOrder(payload: FoodOrderPayload, userId: number): FoodOrder {
  // The payload carries the key of the payment as `razorPayOrderId`; `sell` gets it as
  // `paymentKey`.
  const payment = { ...payload, paymentKey: payload.razorPayOrderId };
  return sell(userId, payment, 'food', offerOrder(payload, userId));
}

/** For a cart that was placed before: a second payment is refunded. */
export function placeAgain(id: number, { paymentTypeId, razorPayOrderId }: FoodOrderPayload, userId: number) {
  if (paymentTypeId !== ONLINE) return { id };
  const refuseAgain = () => refuse('This order has been placed already.');
  try {
    // Both steps of this offer refuse, so claiming the payment cannot make a second order.
    claimPayment(userId, razorPayOrderId, 'food', { price: refuseAgain, make: refuseAgain });
    return { id };
  } catch (error) {
    const { message, data } = error as Refusal;
    return data ? done(message, { id, ...data }) : { id };
  }
}

/** The order as an offer, to be paid before it is made. */
function offerOrder(payload: FoodOrderPayload, userId: number): Offer<FoodOrder> {
  return {
    price() {
      // The returned cart is not used: the price comes from the lines in the payload.
      if (payload.orderId) getCart(payload.orderId, userId, payload.restaurantId);
      checkOrder(payload, userId);
      return priceFood(payload, userId).totalPayable;
    },
    make: () => makeOrder(payload, userId),
  };
}

function makeOrder(payload: FoodOrderPayload, userId: number): FoodOrder {
  const { restaurantId, status, orderType, scheduledTime, paymentTypeName, menuData } = payload;
  // Priced again because the record needs every part of the price, not just the total that the
  // offer returned.
  const price = priceFood(payload, userId);
  const dateAdded = new Date().toISOString();
  // The order of the spreads matters: the defaults come first, so the price and the fields below
  // replace them. Each line gets a fresh id, whatever id it brought along.
  const placed = {
    ...notPlacedYet,
    ...price,
    id: payload.orderId ?? newId(),
    userId,
    restaurantId,
    status,
    orderType,
    dateAdded,
    lines: menuData.map((line) => ({ ...line, id: newId() })),
    scheduledTime,
    formattedScheduleTime: scheduledTime === 'now' ? '' : readyDate(scheduledTime),
    destination: payload.addressId ? placeOf(payload.addressId, userId) : null,
    paymentTypeName,
    paymentMethodName: methodName(paymentTypeName),
  };
  // Payment comes before any write, so if it throws, no points are taken and no order is stored.
  payOrder(placed, price.totalPayable, aboutOrder(placed));
  changePoints(userId, -price.pointsUsedByOrder, aboutOrder(placed));
  const order = payload.orderId ? orders.change(placed.id, placed) : orders.add(placed, placed.id);
  awaitOtherSide(orders, order);
  // The step is given the same time as `dateAdded`.
  return orders.change(order.id, afterStep(order, dateAdded));
}

function placeOf(addressId: number, userId: number): FoodOrder['destination'] {
  const { address, lat, lng } = addresses.get(addressId, userId);
  return { address, lat, lng };
}
