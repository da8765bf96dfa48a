import { type PlatformVariant, platformVariant } from '@/core/config/platformVariant';

/** "razorpay" is online banking, "stripe" a card. */
export type PaymentHandler = 'apple' | 'google' | 'stripe' | 'razorpay' | 'wallet' | 'cod';

export function paymentMethodHandlersFor(
  variant: PlatformVariant,
): Record<string, PaymentHandler | undefined> {
  return {
    gp_ap: variant === 'ios' ? 'apple' : 'google',
    dc_cc: 'stripe',
    fpx: 'razorpay',
    wallet: 'wallet',
    online_payment: 'stripe',
    COD: 'cod',
  };
}

/** Handler of a payment method, by its code in the user's settings. */
export const PAYMENT_METHOD_HANDLERS = paymentMethodHandlersFor(platformVariant);

/** Google Pay or Apple Pay. */
const PHONE_PAY = platformVariant === 'ios' ? 'apple' : 'google';

/** How food orders, parcels and bills name a payment method of this code. */
export function orderPayment(code: string) {
  const method = PAYMENT_METHOD_HANDLERS[code] ?? PHONE_PAY;
  return {
    method,
    paymentTypeId: typeId(method),
    paymentTypeName: method === 'wallet' ? 'vuzezuzed' : method,
  };
}

/** How bookings and assisted shopping name it. */
export function bookingPayment(code: string) {
  const method = PAYMENT_METHOD_HANDLERS[code] ?? 'stripe';
  return { method, paymentTypeId: typeId(method), paymentTypeName: method };
}

/** How a top-up of the wallet names it. */
export function topupPayment(code: string) {
  const method = PAYMENT_METHOD_HANDLERS[code];
  if (!method) throw new Error(`"${code}" is no way to pay that this app knows.`);
  return { method, paymentMethod: method };
}

function typeId(method: PaymentHandler): number {
  if (method === 'cod') return 1;
  return method === 'wallet' ? 3 : 2;
}
