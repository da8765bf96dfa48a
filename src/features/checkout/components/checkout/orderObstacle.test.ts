import type { Translate } from '@/core/i18n/useTranslate';
import { closedText, findObstacle } from './orderObstacle';

const t: Translate = (key: string) => key;
const now = { timeSlot: 'Now' };
const address = { lat: 3, lng: 101, addressId: 5, address: '', contactName: '', contactPhone: '' };
const pickup = { isSelfPickup: true, userAddress: null };

const choices = {
  isSelfPickup: false,
  userAddress: address,
  method: 'COD',
  scheduledTime: null,
  voucher: null,
};
const limits = {
  restaurant: { isOpen: 1, closureType: null },
  confirmed: { totalPayable: 50, maxDiscountPrice: 0, priceByRedeemedPoints: 0 },
  user: { isPhoneVerified: 1 },
  settings: {
    minimumPriceForOnlineOrder: 50,
  },
};
const voucher = (minCartValue: number | null) =>
  ({ voucher: { minCartValue } }) as Parameters<typeof findObstacle>[0];
const discounted = { confirmed: { totalPayable: 17, maxDiscountPrice: 5, priceByRedeemedPoints: 3 } };
const closed = { restaurant: { isOpen: 0, closureType: 'busy_now' } };
const unverified = { user: { isPhoneVerified: 0 } };

test.each<[string, object, object, string | null]>([
  ['nothing', {}, {}, null],
  ['no address before no method', { userAddress: null, method: undefined }, {}, 'validation.noAddress'],
  ['no method', { method: undefined }, {}, 'select a payment method'],
  ['a restaurant closed for long', {}, { restaurant: { closureType: 'close_until_reopen' } }, 'temporarily'],
  ['a closed restaurant', {}, closed, 'currently closed'],
  ['nothing once a time is chosen', { scheduledTime: now }, closed, null],
  ['an unverified phone before cash at a pickup', pickup, unverified, 'unverifiedPhone'],
  ['cash at a pickup', pickup, {}, 'validation.selfPickupCod'],
  ['nothing with a wallet at a pickup', { ...pickup, method: 'wallet' }, {}, null],
  [
    'too much cash',
    {},
    { confirmed: { totalPayable: 50.01, maxDiscountPrice: 0 } },
    'not available for orders above 50.00',
  ],
  ['a voucher that wants more', voucher(30), discounted, 'order of RM 30.00. Add RM 5.00 more'],
  ['nothing about a voucher that fits', voucher(25), discounted, null],
])('%s keeps an order from being placed', (_what, chosen, limited, text) => {
  const obstacle = findObstacle({ ...choices, ...chosen }, { ...limits, ...limited }, t);
  const told = typeof obstacle === 'string' ? obstacle : (obstacle?.text ?? null);
  expect(told).toEqual(text === null ? null : expect.stringContaining(text));
});

test.each<[number, number, string | null, string | null]>([
  [1, 1, null, null],
  [1, 0, null, 'noPickup'],
  [0, 1, 'closedForDelivery', null],
  [0, 0, 'closed', 'noPickup'],
])('a restaurant with isOpen %d and canSelfPickup %d', (isOpen, canSelfPickup, delivery, pickedUp) => {
  const status = { isOpen, canSelfPickup, openingTime: '9:00 AM', closingTime: '10:00 PM' };
  const found = [false, true].map((isSelfPickup) => closedText(status, isSelfPickup, t));
  expect(found).toEqual([delivery, pickedUp].map((key) => key && `confirmOrder.restaurantStatus.${key}`));
});
