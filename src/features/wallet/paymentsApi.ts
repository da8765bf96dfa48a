import { post } from '@/core/api/requests';
import type { FpxTempOrder } from './types';

type PaymentIntentRequest = { name?: string; amount: number; email: string };

export type PaymentIntent = {
  /** The client secret, for the payment provider alone. */
  paymentIntent: string;
  /** Proves the payment to the backend. */
  paymentIntentId: string;
  customer: { id: string };
};

/** The first step of every payment by card, Google Pay or Apple Pay. */
export async function createIntent(request: PaymentIntentRequest): Promise<PaymentIntent> {
  const url = '/payments/stripe/createPaymentIntentsForCards';
  return (await post<PaymentIntent>(url, request)).data as PaymentIntent;
}

/** The first step of online banking in the payment provider's own sheet, as it was before the bank selection. */
export async function createFpxIntent(request: PaymentIntentRequest & FpxTempOrder) {
  const url = '/payments/stripe/createPaymentIntentsForFPX';
  return (await post<PaymentIntent & { ephemeralKey: string }>(url, request)).data;
}

/** The first step of every payment at a bank. Its number names the payment there. */
export async function createTempOrder(order: FpxTempOrder): Promise<string> {
  const reply = await post<{ tempOrderId: number }>('/orders/fpx/createTempOrder', order);
  return String(reply.data?.tempOrderId);
}
