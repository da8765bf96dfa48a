import { paymentMethodHandlersFor } from './paymentMethods';

test.each([
  ['ios', 'apple'],
  ['android', 'google'],
] as const)("on %s the phone's own payment is carried out by %s", (variant, handler) => {
  expect(paymentMethodHandlersFor(variant).gp_ap).toBe(handler);
});
