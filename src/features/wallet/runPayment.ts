import { Refusal } from '@/core/api/Refusal';
import { GOOGLE_PAY_TEST_ENV } from '@/core/config/settings';
import { confirmPlatformPay, setUpCardSheet, showCardSheet } from '@/core/platform/payments';
import type { PaymentFailure, PlatformPayOptions } from '@/core/platform/types';
import type { User } from '@/core/store/records';
import type { PaymentHandler } from '@/core/utils/paymentMethods';
import { createIntent, createTempOrder } from './paymentsApi';
import type { FpxBankSelectionParams, FpxOrderType, FpxTempOrder } from './types';
import { type PurchaseKind, type UnfinishedPurchase, unfinishedPurchases } from './unfinishedPurchases';

type Route = keyof ReactNavigation.RootParamList;

/** A purchase with everything that any payment method needs. */
export type Payment<Purchase> = {
  method: PaymentHandler;
  /** Ringgit, rounded to the sen. The same number is shown, charged and sent. */
  amount: number;
  /**
   * Builds what is sent to the backend. The key proves a payment by card, Google Pay or Apple Pay; other
   * methods have none.
   */
  purchase(paymentKey: string | null): Purchase;
  /** Texts for the payment provider's sheets. */
  sheet: { merchantName: string; countryCode?: 'MY'; label: string };
  bank: {
    metaData: FpxTempOrder['metaData'];
    productDesc: string;
    orderType: FpxOrderType;
    /** Screens to remove when the bank selection opens. */
    droppedRoutes: Route[];
  };
};

export type Sale<Purchase, Reply> = {
  kind: PurchaseKind;
  /** Sends the purchase to the backend. */
  request(purchase: Purchase): Promise<Reply>;
};

type UnpaidStep = 'preparation' | 'intent' | 'cardSetup' | 'card' | 'platformPay' | 'tempOrder' | 'purchase';
export type PaymentStep = UnpaidStep | 'paidPurchase';

export type PaymentResult<Purchase, Reply> =
  | { end: 'done'; reply: Reply; purchase: Purchase }
  | { end: 'atBank'; bankSelection: FpxBankSelectionParams; droppedRoutes: Route[] }
  | { end: 'refunded'; step: 'purchase' | 'paidPurchase'; failure: Refusal; message: string }
  /** Paid, but the backend's final answer is missing. */
  | { end: 'unconfirmed'; step: 'paidPurchase'; failure: unknown }
  /**
   * Not paid, as far as we know: when the reply to a cash or wallet purchase was lost, it may have gone
   * through.
   */
  | { end: 'failed'; step: UnpaidStep; failure: unknown };

/**
 * Takes a payment, then sends the purchase. Apart from the payment provider's sheets it shows nothing.
 * `prepare` resolves with null when there is nothing to buy after all.
 */
export async function runPayment<Purchase, Reply>(
  sale: Sale<Purchase, Reply>,
  user: User,
  prepare: () => Promise<Payment<Purchase> | null>,
): Promise<PaymentResult<Purchase, Reply> | null> {
  try {
    const payment = await at('preparation', prepare());
    if (!payment) return null;
    switch (payment.method) {
      case 'cod':
      case 'wallet':
        return await send(sale, payment.purchase(null), 'purchase');
      case 'razorpay':
        return await goToBank(payment, user);
      default: {
        const purchase = payment.purchase(await charge(payment, user));
        const unfinished = { amount: payment.amount, purchase };
        await unfinishedPurchases.keep(user.id, sale.kind, unfinished);
        return await finishPurchase(sale, user, unfinished);
      }
    }
  } catch (error) {
    if (error instanceof StepFailure) return { end: 'failed', step: error.step, failure: error.failure };
    throw error;
  }
}

/** Sends a purchase that is paid already. For the same key, the backend repeats its first answer. */
export async function finishPurchase<Purchase, Reply>(
  sale: Sale<Purchase, Reply>,
  user: User,
  { purchase }: UnfinishedPurchase<Purchase>,
): Promise<PaymentResult<Purchase, Reply>> {
  const result = await send(sale, purchase, 'paidPurchase');
  if (result.end === 'failed') return { ...result, end: 'unconfirmed' };
  await unfinishedPurchases.forget(user.id, sale.kind);
  return result;
}

async function send<Purchase, Reply, Step extends 'purchase' | 'paidPurchase'>(
  { request }: Sale<Purchase, Reply>,
  purchase: Purchase,
  step: Step,
) {
  try {
    return { end: 'done' as const, reply: await request(purchase), purchase };
  } catch (failure) {
    const message = refundMessage(failure);
    if (message === undefined) return { end: 'failed' as const, step, failure };
    return { end: 'refunded' as const, step, failure: failure as Refusal, message };
  }
}

/** The backend's message when it has refunded the payment. */
function refundMessage(failure: unknown): string | undefined {
  if (!(failure instanceof Refusal)) return undefined;
  const { code, message } = (failure.reply.data ?? {}) as { code?: string; message?: string };
  return code === 'REFUND_COMPLETED' ? (message ?? failure.message) : undefined;
}

async function goToBank<Purchase, Reply>(
  { amount, bank }: Payment<Purchase>,
  { name, email }: User,
): Promise<PaymentResult<Purchase, Reply>> {
  const { metaData, productDesc, orderType, droppedRoutes } = bank;
  return {
    end: 'atBank',
    bankSelection: {
      sellerOrderNo: await at('tempOrder', createTempOrder({ metaData })),
      amount,
      buyerName: name ?? '',
      buyerEmail: email ?? '',
      productDesc,
      callbackRoute: 'FpxPaymentReceipt',
      confirmParams: { orderType },
    },
    droppedRoutes,
  };
}

/** Charges the customer and returns the payment's key. */
async function charge<Purchase>(
  { method, amount, sheet }: Payment<Purchase>,
  { name, email }: User,
): Promise<string> {
  const { paymentIntent, paymentIntentId, customer } = await at(
    'intent',
    createIntent({ name, amount, email }),
  );
  const { merchantName, countryCode, label } = sheet;
  if (method === 'stripe') {
    const card = { clientSecret: paymentIntent, customerId: customer.id, merchantName };
    await at('cardSetup', succeed(setUpCardSheet(card)));
    await at('card', succeed(showCardSheet()));
  } else {
    const options: PlatformPayOptions =
      method === 'google'
        ? { kind: 'google', testEnv: GOOGLE_PAY_TEST_ENV, merchantName, countryCode, currencyCode: 'MYR' }
        : { kind: 'apple', label, amount: String(amount), countryCode: 'MY', currencyCode: 'MYR' };
    await at('platformPay', succeed(confirmPlatformPay(paymentIntent, options)));
  }
  return paymentIntentId;
}

async function succeed(payment: Promise<PaymentFailure | null>): Promise<void> {
  const failure = await payment;
  if (failure) throw Object.assign(new Error(failure.message), failure);
}

/** Thrown when a payment fails before anything was paid. */
class StepFailure extends Error {
  constructor(
    readonly step: UnpaidStep,
    readonly failure: unknown,
  ) {
    super(step);
  }
}

async function at<Result>(step: UnpaidStep, work: Promise<Result>): Promise<Result> {
  try {
    return await work;
  } catch (failure) {
    throw new StepFailure(step, failure);
  }
}
