import type { OrderMenuLine } from '@/features/restaurant/types';
import { type FoodBasket, toCostRequest, toFoodPrice, toOrderPayload, withQuantity } from './foodBasket';

const line: OrderMenuLine = {
  id: 31,
  menuId: 4202,
  menuName: 'Nasi lemak',
  menuImageURL: '',
  optionsName: 'Coconut rice',
  menuOptions: [{ menuOptionDetailId: 201 }],
  addons: [{ addonId: 3, name: 'Egg' }],
  quantity: 2,
  commissionedPrice: 12,
  menuisActive: 1,
  cancelResolutionId: 1,
  instructionText: 'No peanuts',
};
const menuItem = {
  menuId: 4202,
  quantity: 2,
  cancelResolutionId: 1,
  instructionText: 'No peanuts',
  menuOptionDetailIdz: [201],
  addonsIdz: [3],
};
const basket: FoodBasket = {
  orderId: 5,
  restaurantId: 42,
  userId: 7,
  lines: [line],
  voucherId: null,
  usePoints: false,
  isSelfPickup: false,
};
const far = { distance: 7.3, allowedRange: 5 };

test.each<[string, Partial<FoodBasket>, object]>([
  [
    'a delivery to somewhere',
    {},
    { orderType: 'delivery', distance: null, extraDistInKM: null, riderTip: 0 },
  ],
  ['a long way', { route: far, riderTip: 4 }, { distance: 7.3, extraDistInKM: 2.3, riderTip: 4 }],
  ['a short way', { route: { distance: 0, allowedRange: 5 } }, { distance: 0, extraDistInKM: 0 }],
  [
    'a pickup',
    { isSelfPickup: true, route: far, riderTip: 4 },
    { orderType: 'pickup', distance: null, extraDistInKM: null, riderTip: 0 },
  ],
])('the price of %s', (_what, choices, expected) => {
  expect(toCostRequest({ ...basket, ...choices })).toEqual({
    ...toCostRequest(basket),
    menuData: [{ ...menuItem, ordersMenuId: 31 }],
    ...expected,
  });
});

const slot = { timeSlot: '6:30 PM', slotISODate: '2027-01-02T18:30:00.000Z' };

test.each([
  [null, 'waiting_for_approval', 'now'],
  [{ timeSlot: 'Now' }, 'waiting_for_approval', 'now'],
  [slot, 'scheduled', slot.slotISODate],
  [{ ...slot, fullDate: '2027-01-02 18:30' }, 'scheduled', '2027-01-02 18:30'],
])('an order for %j is %s', (slot, status, scheduledTime) => {
  const priced = toCostRequest({ ...basket, route: far, riderTip: 4, voucherId: 3, usePoints: true });
  expect(toOrderPayload(priced, { slot, addressId: 11 })).toEqual({
    status,
    scheduledTime,
    orderId: 5,
    restaurantId: 42,
    userId: 7,
    addressId: 11,
    menuData: [menuItem],
    voucherCodeId: 3,
    isRedeemedPoint: true,
    orderType: 'delivery',
    distance: 7.3,
    extraDistInKM: 2.3,
    riderTip: 4,
  });
});

test('the amount of a line follows its quantity', () => {
  expect(withQuantity(line, 3)).toMatchObject({ quantity: 3, commissionedPrice: 18 });
  expect(withQuantity({ ...line, quantity: 0 }, 3)).toMatchObject({ commissionedPrice: 36 });
});

test('amounts may come as text, and charges may be missing, but not the total', () => {
  const price = toFoodPrice({ totalMenuItem: '24.80', deliveryCharges: null });
  expect(price).toMatchObject({ totalMenuItem: 24.8, deliveryCharges: 0, cutleryPrice: 0 });
  expect(price.totalPayable).toBeNaN();
});
