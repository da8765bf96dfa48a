import { randomBytes } from 'node:crypto';
import { roundToSen } from '@/core/utils/money';
import { call } from '../core/calls';
import { command } from '../core/controlDoor';
import { HttpError, Refusal, refuse } from '../core/refusals';
import { disturbNext } from '../core/traffic';

/** Something to buy. `price` checks it and returns the backend's price; `make` creates it. */
export type Offer<Bought extends { id: number } = { id: number }> = { price(): number; make(): Bought };

type Purpose = 'food' | 'parcel' | 'booking' | 'assistedShopping' | 'bill' | 'wallet';

/** A payment by card, Google Pay or Apple Pay. It buys one thing, or is refunded, once and for all. */
type Intent = {
  id: string;
  clientSecret: string;
  userId: number;
  amount: number;
  isPaid: boolean;
  bought?: { purpose: Purpose; item: { id: number } };
  refund?: Refusal;
};

const intents = new Map<string, Intent>();

call<{ amount: number | string }>(
  'POST /payments/stripe/createPaymentIntentsForCards',
  'customer',
  ({ user, body }) => {
    const amount = roundToSen(Number(body.amount));
    if (!(amount > 0)) refuse('This amount cannot be paid.');
    const id = `pi_${randomBytes(12).toString('hex')}`;
    const clientSecret = `${id}_secret_${randomBytes(12).toString('hex')}`;
    intents.set(id, { id, clientSecret, userId: user.id, amount, isPaid: false });
    return { paymentIntent: clientSecret, paymentIntentId: id, customer: { id: `cus_${user.id}` } };
  },
);

command<{ clientSecret: string; outcome: 'paid' | 'declined' | 'unheard' }>(
  'POST /pay',
  ({ body: { clientSecret, outcome } }) => {
    const intent = [...intents.values()].find((one) => one.clientSecret === clientSecret);
    if (!intent) throw new HttpError(404, 'There is no such payment.');
    intent.isPaid = outcome !== 'declined';
    // The purchase goes through, but the app gets no answer.
    if (outcome === 'unheard') disturbNext({ path: '', holds: intent.id, lose: true });
  },
  { isUsedByApp: true },
);

call('GET /orders/payment/status/:intentId', 'customer', ({ user, params }) => {
  const intent = intents.get(params.intentId);
  if (intent?.userId !== user.id) refuse('This payment could not be found.');
  return { isVerified: intent.isPaid && !intent.refund, orderId: intent.bought?.item.id };
});

/** `paymentTypeId` of payments by card, Google Pay or Apple Pay. */
export const ONLINE = 2;

/** Sells something for cash or money from the wallet, or for an earlier payment by card. */
export function sell<Bought extends { id: number }>(
  userId: number,
  { paymentTypeId, paymentKey }: { paymentTypeId: number; paymentKey?: string | null },
  purpose: Purpose,
  offer: Offer<Bought>,
): Bought {
  if (paymentTypeId === ONLINE) return claimPayment(userId, paymentKey, purpose, offer);
  offer.price();
  return offer.make();
}

/**
 * Buys something with an earlier payment. If the offer refuses or its price differs, the money goes back. The
 * same key always gets the same answer and buys nothing twice.
 */
export function claimPayment<Bought extends { id: number }>(
  userId: number,
  key: string | null | undefined,
  purpose: Purpose,
  { price, make }: Offer<Bought>,
): Bought {
  const intent = intents.get(key ?? '');
  if (intent?.userId !== userId || !intent.isPaid) refuse('We have not received your payment.');
  if (intent.refund) throw intent.refund;
  if (intent.bought) {
    if (intent.bought.purpose !== purpose) refuse('This payment has been used already.');
    return intent.bought.item as Bought;
  }
  try {
    if (roundToSen(price()) !== intent.amount) refuse('The price has changed.');
    const item = make();
    intent.bought = { purpose, item };
    return item;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const message = `${error.message} Your payment has been refunded.`;
    intent.refund = new Refusal(message, { code: 'REFUND_COMPLETED', message });
    throw intent.refund;
  }
}
