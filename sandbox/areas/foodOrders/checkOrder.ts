import { formatCurrency, roundToSen } from '@/core/utils/money';
import type { FoodOrderPayload } from '@/features/checkout/types';
import { isGroupComplete } from '@/features/restaurant/menuChoices';
import { refuse } from '../../core/refusals';
import { addresses } from '../addresses/addresses';
import { dishes } from '../menus/dishes';
import { scheduledDays } from '../restaurants/openingHours';
import { restaurants } from '../restaurants/restaurants';
import { settingsOf } from '../settings';
import { vouchers } from '../vouchers/vouchers';
import { priceFood, voucherProblem } from './prices';

/** Refuses orders that cannot be cooked, delivered or paid in this way. */
export function checkOrder(order: FoodOrderPayload, userId: number): void {
  if (!order.menuData.length) refuse('Your cart is empty.');
  checkDishes(order, userId);
  checkTime(order, userId);
  if (order.orderType === 'delivery') {
    if (!order.addressId) refuse('Please select a delivery address.');
    addresses.get(order.addressId, userId);
  }
  if (order.paymentTypeName === 'cod') checkCash(order, userId);
  if (order.voucherCodeId) checkVoucher(order, order.voucherCodeId, userId);
}

function checkDishes({ menuData }: FoodOrderPayload, userId: number): void {
  for (const { menuId, menuOptionDetailIdz } of menuData) {
    const {
      name,
      isActive,
      remainingQuantity = Number.POSITIVE_INFINITY,
      options,
    } = dishes.get(menuId, userId);
    if (!isActive) refuse(`${name} is no longer available.`);
    const wanted = menuData.filter((line) => line.menuId === menuId);
    if (wanted.reduce((sum, { quantity }) => sum + quantity, 0) > remainingQuantity) {
      refuse(`Only ${remainingQuantity} of ${name} are left.`);
    }
    for (const group of options) {
      const chosen = group.optionDetails.map(({ id }) => id).filter((id) => menuOptionDetailIdz.includes(id));
      if (!isGroupComplete(group, chosen)) refuse(`Please complete the choices for ${name}.`);
    }
  }
}

function checkTime(
  { restaurantId, status, scheduledTime, orderType }: FoodOrderPayload,
  userId: number,
): void {
  const restaurant = restaurants.get(restaurantId, userId);
  if (restaurant.closureType === 'close_until_reopen')
    refuse('The restaurant takes no orders at the moment.');
  if (status === 'scheduled') {
    const slots = scheduledDays(restaurant).flatMap(({ timeSlots }) => timeSlots);
    if (!slots.some(({ slotISODate }) => slotISODate === scheduledTime)) {
      refuse('This time is no longer available. Please choose another one.');
    }
    return;
  }
  if (scheduledTime !== 'now') refuse('Please choose a time.');
  if (orderType === 'pickup') {
    if (!restaurant.canSelfPickup) refuse('You cannot pick up food from this restaurant now.');
  } else if (!restaurant.isOpen || restaurant.rudStatusRestaurantClose) {
    refuse('The restaurant does not deliver at the moment.');
  }
}

/** Tip and extra distance do not count towards the limit. */
function checkCash(order: FoodOrderPayload, userId: number): void {
  if (order.orderType === 'pickup') refuse('Self pickup orders must use online payment.');
  const { totalPayable } = priceFood({ ...order, riderTip: 0, extraDistInKM: 0 }, userId);
  const limit = settingsOf(userId).minimumPriceForOnlineOrder;
  if (totalPayable > limit) refuse(`Cash is taken for orders up to RM ${formatCurrency(limit)}.`);
}

function checkVoucher(order: FoodOrderPayload, voucherId: number, userId: number): void {
  const { totalPayable, maxDiscountPrice, priceByRedeemedPoints } = priceFood(order, userId);
  const charges = roundToSen(totalPayable + maxDiscountPrice + priceByRedeemedPoints);
  const problem = voucherProblem(vouchers.get(voucherId, userId), order.restaurantId, charges, userId);
  if (problem) refuse(problem);
}
