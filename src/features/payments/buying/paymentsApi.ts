import { printingFailure } from '@/core/api/printingFailure';
import { post } from '@/core/api/requests';
import { print } from '@/core/utils/print';
import type { FpxTempOrder } from '../bank/types';

const NOT_STARTED = 'Failed to initialize payment';

type PaymentIntentRequest = { name?: string; amount: number | string; email: string };

type PaymentIntent = {
  /** The client secret. Only the payment provider may see it. */
  paymentIntent: string;
  /** Proves the payment to the backend. */
  paymentIntentId: string;
  customer?: { id: string };
};

/** First step of a payment by card, Google Pay or Apple Pay. */
export async function createIntent(request: PaymentIntentRequest): Promise<PaymentIntent> {
  const url = '/payments/stripe/createPaymentIntentsForCards';
  const { data: intent } = await printingFailure('creating intent', post<PaymentIntent>(url, request));
  if (!intent?.paymentIntentId) throw new Error(NOT_STARTED);
  print('Intent created success', intent);
  return intent;
}

/** First step of the earlier online banking, in the payment provider's own sheet. */
export async function createFpxIntent(request: PaymentIntentRequest & FpxTempOrder) {
  const url = '/payments/stripe/createPaymentIntentsForFPX';
  return (await post<PaymentIntent & { ephemeralKey: string }>(url, request)).data;
}

/** First step of a payment at a bank. Returns the number that identifies it there. */
export async function createTempOrder(order: FpxTempOrder): Promise<string> {
  const { order_type, order_id } = order.metaData;
  print('Temp order payload', { order_type, order_id });
  const request = post<{ tempOrderId: number }>('/orders/fpx/createTempOrder', order);
  const { data } = await printingFailure('creating temp order', request);
  if (!data?.tempOrderId) throw new Error(NOT_STARTED);
  print('Temp order created success');
  return String(data.tempOrderId);
}
