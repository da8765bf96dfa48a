/*
 * Pins down two parts of the rules for each kind of purchase: the temporary order made for a bank
 * payment, and which payment methods are offered in which order. Both tables run through the same
 * public functions that the app calls.
 */
import { methodsFor, type Offer, type PurchaseKind, rulesOf } from './purchaseKinds';

const payment = { paymentTypeId: 2, paymentTypeName: 'razorpay' };
const body = { orderId: 3, ...payment, paymentKey: null };
/**
 * Most kinds send the body as JSON text. Assisted shopping expects an object instead, without
 * paymentKey but with the order's and the user's id.
 */
const orderData = JSON.stringify(body);

test.each<[PurchaseKind, object, object]>([
  ['food', { body }, { order_type: 'food', order_id: 3, orderData }],
  ['parcel', { body }, { order_type: 'parcel', order_id: null, orderData }],
  ['booking', { body }, { order_type: 'provider_booking', orderData }],
  ['bill', { body }, { order_type: 'billing', orderData }],
  ['topup', { body }, { order_type: 'wallet', order_id: null, orderData }],
  [
    'assistedShopping',
    { orderId: 9, body: { ...payment, paymentKey: null } },
    { order_type: 'ruvotandle', orderData: { orderId: 9, ...payment, userId: 7 } },
  ],
])('the temporary order of the kind "%s"', (kind, purchase, metaData) => {
  expect(rulesOf(kind).tempOrder(purchase as { body: object }, 7)).toEqual(metaData);
});

const MY = { country: 'MY', canPhonePay: true };

test.each<[Offer, Parameters<typeof methodsFor>[2], string]>([
  [{ kind: 'food' }, MY, 'new gp_ap COD fpx wallet'],
  [{ kind: 'food', isSelfPickup: true }, MY, 'new gp_ap fpx wallet'],
  [{ kind: 'parcel' }, { ...MY, canPhonePay: false }, 'new COD fpx wallet'],
  [{ kind: 'booking' }, MY, 'new gp_ap fpx wallet'],
  [{ kind: 'assistedShopping' }, MY, 'new gp_ap COD fpx wallet'],
  [{ kind: 'assistedShopping' }, { ...MY, country: 'BN' }, 'new gp_ap COD wallet'],
  [{ kind: 'bill' }, MY, 'new gp_ap fpx wallet'],
  // In the order of their ids.
  [{ kind: 'topup' }, MY, 'fpx gp_ap new'],
  [{ kind: 'topup' }, { ...MY, country: 'BN' }, 'gp_ap new'],
])('%j can be paid with %j by %s', (offer, phone, codes) => {
  // The ids fall from 9 to 5 against the order of the list, so sorting shows: a top-up loses COD
  // and wallet, and the rest come out as fpx (6), gp_ap (8), new (9). The other kinds keep the
  // list's order.
  const methods = ['new', 'gp_ap', 'COD', 'fpx', 'wallet'].map((code, i) => ({
    pId: 9 - i,
    code,
    name: code,
  }));
  const offered = methodsFor(offer, methods, phone);
  expect(offered.map(({ code }) => code).join(' ')).toBe(codes);
});
