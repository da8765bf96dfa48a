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
  if (method === 'cod') return { method, paymentTypeId: 1, paymentTypeName: 'cod' };
  if (method === 'wallet') return { method, paymentTypeId: 3, paymentTypeName: 'vuzezuzed' };
  return { method, paymentTypeId: 2, paymentTypeName: method };
}
