/*
 * Builds orders that already have a past: addDemoOrder stores an order as waiting for approval,
 * then walks it through the steps up to the wanted status, with afterStep supplying what a step
 * changes. Loading the module also creates one delivery under way for customer 8 and sets its
 * rider moving.
 */
import type { FoodOrderStatus } from '@/features/checkout/types';
import { getAccount } from '../../core/accounts';
import { addressAt, TOWN_CENTRE } from '../../core/places';
import { newId } from '../../core/records';
import { methodName } from '../wallet/payments';
import { afterStep } from './lifecycle';
import { usualLine } from './lines';
import { type FoodOrder, notPlacedYet, orders } from './orders';
import { type Basket, priceFood } from './prices';
import { ride } from './ride';

const MINUTE_MS = 60_000;

const STEPS: FoodOrderStatus[] = [
  'waiting_for_approval',
  'accepted',
  'rider_accepted',
  'rider_picked',
  'delivered',
];

export type DemoOrder = Basket & {
  userId: number;
  /** When it was placed. */
  date: string;
  status: FoodOrderStatus;
  paymentTypeName?: string;
  /** Differences from a normal order. */
  fields?: Partial<FoodOrder>;
};

/** Adds a past order with all steps up to its status. Nothing is charged. */
export function addDemoOrder({
  userId,
  date,
  status,
  paymentTypeName = 'cod',
  fields,
  ...basket
}: DemoOrder) {
  // The centre's coordinates are spread last, so they replace the customer's own, while the
  // address can still come from the account.
  const { lat, lng, address } = { ...getAccount(userId).user, ...TOWN_CENTRE };
  const isPickup = basket.orderType === 'pickup';
  const order = orders.add({
    ...notPlacedYet,
    ...priceFood(basket, userId),
    userId,
    restaurantId: basket.restaurantId,
    status: 'waiting_for_approval',
    orderType: isPickup ? 'pickup' : 'delivery',
    dateAdded: date,
    lines: basket.menuData.map((line) => ({ ...line, id: newId() })),
    destination: isPickup ? null : { lat, lng, address: address ?? addressAt(TOWN_CENTRE) },
    paymentTypeName,
    paymentMethodName: methodName(paymentTypeName),
  });
  for (const [index, step] of stepsTo(status, isPickup).entries()) {
    // Steps lie seven minutes apart: 'delivered' has index 4 in a delivery, so it is logged 28
    // minutes after the date.
    const time = new Date(Date.parse(date) + index * 7 * MINUTE_MS).toISOString();
    // The inner change sets the status first, because afterStep reads it from the order it is
    // given.
    orders.change(order.id, afterStep(orders.change(order.id, { status: step }), time));
  }
  // Comes last so that these fields win over what the steps set.
  return orders.change(order.id, { ...fields });
}

function stepsTo(status: FoodOrderStatus, isPickup: boolean): FoodOrderStatus[] {
  const steps = isPickup ? STEPS.filter((step) => !step.startsWith('rider')) : STEPS;
  // A cancelled order gets two steps, the first one and the cancellation. A delivered pickup gets
  // three: waiting_for_approval, accepted, delivered.
  return status === 'cancelled' ? [steps[0], status] : steps.slice(0, steps.indexOf(status) + 1);
}

/**
 * Placed 24 minutes ago; rider_picked has index 3 and is logged 21 minutes later, so the food was
 * picked up three minutes ago.
 */
const underWay = addDemoOrder({
  userId: 8,
  date: new Date(Date.now() - 24 * MINUTE_MS).toISOString(),
  status: 'rider_picked',
  restaurantId: 50,
  menuData: [usualLine(5001, 2), usualLine(5009)],
  orderType: 'delivery',
  riderTip: 2,
});
const { riderInfo } = underWay;
if (riderInfo) orders.change(underWay.id, { riderInfo: { ...riderInfo, pickedOrderCount: 3 } });
/** The rider drives up and down for as long as the sandbox runs. */
ride(underWay, (seconds) => 0.5 - 0.3 * Math.cos(seconds / 60));
