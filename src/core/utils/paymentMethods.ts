import { type PlatformVariant, platformVariant } from '@/core/config/platformVariant';

/**
 * All ways to pay, with the backend's number for each of them. "razorpay" is online banking, "stripe" a card,
 * "google" and "apple" are what the phone itself offers.
 */
const TYPE_IDS = { cod: 1, razorpay: 2, stripe: 2, google: 2, apple: 2, wallet: 3 } as const;

/** The wallet among the payment methods. */
export const WALLET_ID = TYPE_IDS.wallet;

export type PaymentHandler = keyof typeof TYPE_IDS;

/** Whether the backend takes the money when it gets the purchase, or the courier at the door. Others are paid first. */
export const isPaidWhenSent = (method: PaymentHandler) => method === 'cod' || method === 'wallet';

const phonePayOn = (variant: PlatformVariant) => (variant === 'ios' ? 'apple' : 'google');

export function paymentMethodHandlersFor(
  variant: PlatformVariant,
): Record<string, PaymentHandler | undefined> {
  return {
    gp_ap: phonePayOn(variant),
    dc_cc: 'stripe',
    fpx: 'razorpay',
    wallet: 'wallet',
    online_payment: 'stripe',
    COD: 'cod',
  };
}

/** Handler of a payment method, by its code in the user's settings. */
const HANDLERS = paymentMethodHandlersFor(platformVariant);

/** How food orders, parcels and bills name a payment method. For them an unknown code is the phone's own way. */
export function orderPayment(code: string) {
  const method = HANDLERS[code] ?? phonePayOn(platformVariant);
  return {
    method,
    paymentTypeId: TYPE_IDS[method],
    paymentTypeName: method === 'wallet' ? 'vuzezuzed' : method,
  };
}

/** How bookings name it. An unknown code is paid by card, and has no name. */
export function bookingPayment(code: string) {
  const method = HANDLERS[code] ?? 'stripe';
  return { method, paymentTypeId: TYPE_IDS[method], paymentTypeName: HANDLERS[code] };
}

/** How assisted shopping names it. An unknown code is a card. */
export function shoppingPayment(code: string) {
  const { method, paymentTypeId } = bookingPayment(code);
  return { method, paymentTypeId, paymentTypeName: method };
}

/** How a top-up of the wallet names it. */
export function topupPayment(code: string) {
  const method = HANDLERS[code];
  if (!method) throw new Error(`"${code}" is no way to pay that this app knows.`);
  return { method, paymentMethod: method };
}
