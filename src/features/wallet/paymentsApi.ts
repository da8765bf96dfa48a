import { post } from '@/core/api/requests';
import type { FpxTempOrder } from './types';

type PaymentIntentRequest = { name?: string; amount: number | string; email: string };

export type PaymentIntent = {
  /** The client secret. Only the payment provider may see it. */
  paymentIntent: string;
  /** Proves the payment to the backend. */
  paymentIntentId: string;
  customer?: { id: string };
};

/** First step of a payment by card, Google Pay or Apple Pay. */
export async function createIntent(request: PaymentIntentRequest): Promise<PaymentIntent> {
  const url = '/payments/stripe/createPaymentIntentsForCards';
  const { data: intent } = await post<PaymentIntent>(url, request);
  if (!intent?.paymentIntentId) throw new Error('A payment without its key could not be proved.');
  return intent;
}

/** First step of the earlier online banking, in the payment provider's own sheet. */
export async function createFpxIntent(request: PaymentIntentRequest & FpxTempOrder) {
  const url = '/payments/stripe/createPaymentIntentsForFPX';
  return (await post<PaymentIntent & { ephemeralKey: string }>(url, request)).data;
}

/** First step of a payment at a bank. Returns the number that identifies it there. */
export async function createTempOrder(order: FpxTempOrder): Promise<string> {
  const { data } = await post<{ tempOrderId: number }>('/orders/fpx/createTempOrder', order);
  if (!data?.tempOrderId) throw new Error('The temporary order has no number.');
  return String(data.tempOrderId);
}
