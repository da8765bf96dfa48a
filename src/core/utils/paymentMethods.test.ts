import { bookingPayment, orderPayment, paymentMethodHandlersFor, shoppingPayment } from './paymentMethods';

test.each([
  ['ios', 'apple'],
  ['android', 'google'],
] as const)("on %s the phone's own payment is carried out by %s", (variant, handler) => {
  expect(paymentMethodHandlersFor(variant).gp_ap).toBe(handler);
});

test.each([
  ['COD', 1, 'cod'],
  ['wallet', 3, 'vuzezuzed'],
  ['online_payment', 2, 'stripe'],
  ['dc_cc', 2, 'stripe'],
  ['fpx', 2, 'razorpay'],
  ['gp_ap', 2, 'google'],
  ['a new one', 2, 'google'],
])('an order names the method "%s" %s, "%s"', (code, paymentTypeId, paymentTypeName) => {
  expect(orderPayment(code)).toMatchObject({ paymentTypeId, paymentTypeName });
});

test('bookings and assisted shopping take a new method for a card; only a booking leaves its name out', () => {
  const card = { method: 'stripe', paymentTypeId: 2 };
  expect(bookingPayment('a new one')).toEqual({ ...card, paymentTypeName: undefined });
  expect(shoppingPayment('a new one')).toEqual({ ...card, paymentTypeName: 'stripe' });
  expect(bookingPayment('wallet')).toEqual({ method: 'wallet', paymentTypeId: 3, paymentTypeName: 'wallet' });
});
