import { type PlatformVariant, platformVariant } from '@/core/config/platformVariant';

type PaymentHandler = 'apple' | 'google' | 'stripe' | 'razorpay' | 'wallet' | 'cod';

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

/** Who carries out a payment, by the method's code in the user's settings. */
export const PAYMENT_METHOD_HANDLERS = paymentMethodHandlersFor(platformVariant);
