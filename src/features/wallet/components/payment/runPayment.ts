import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { GOOGLE_PAY_TEST_ENV } from '@/core/config/settings';
import { confirmPlatformPay, setUpCardSheet, showCardSheet } from '@/core/platform/payments';
import type { PaymentFailure, PlatformPayOptions } from '@/core/platform/types';
import type { User } from '@/core/store/records';
import type { PaymentHandler } from '@/core/utils/paymentMethods';
import { print } from '@/core/utils/print';
import { createIntent, createTempOrder } from '../../paymentsApi';
import type { FpxBankSelectionParams } from '../../types';
import { isSame, type KeptPurchase, keptPurchases, type Subject } from './keptPurchases';
import { type Body, type PurchaseKind, rulesOf, type Unpaid } from './purchaseKinds';

/** What the backend may say about a purchase that it has made. */
type Bought = { id?: number; parcelId?: number; code?: string; message?: string };

export type Sale<Purchase extends Body> = {
  kind: PurchaseKind;
  /** Sends the purchase to the backend. A paid one may be sent again later, so everything comes from it. */
  request(purchase: Purchase): Promise<ApiResponse<Bought | null>>;
  /** Finds a purchase whose answer got lost. */
  search: {
    /** Ids of all that the customer has bought there and that could be this purchase. */
    list(purchase: Purchase): Promise<number[]>;
    /** Whether a new one in the list is this purchase, if the list itself cannot tell. */
    isSame?(id: number, purchase: Purchase): Promise<boolean>;
  };
  /** What is bought, as Apple Pay and the bank show it. */
  labels: { applePay: string; bank: string };
};

/** One press on a checkout's button, once its earlier payments are settled. */
export type Press<Purchase extends Body> = {
  sale: Sale<Purchase>;
  subject: Subject;
  user: User;
  isSignedIn(): boolean;
  /** Whether the customer still looks at the checkout. If not, nothing may be paid. */
  isInFront(): boolean;
};

/** How the customer pays. */
export type Payment<Purchase extends Body> = {
  /** Code of the payment method. */
  method: string;
  /** Ringgit, rounded to the sen. The same number is shown, charged and sent. */
  amount: number;
  purchase: Unpaid<Purchase>;
};

export type PaymentStep = 'preparation' | 'intent' | 'cardSetup' | 'card' | 'platformPay' | 'tempOrder';

export type Ending<Purchase> =
  /** `refund` is the backend's message when this was bought before and the money is back. */
  | { end: 'bought'; kept: KeptPurchase<Purchase>; id: number | undefined; refund?: string }
  | { end: 'atBank'; kept: KeptPurchase<Purchase>; bankSelection: FpxBankSelectionParams }
  /** Not bought, and the money is back. */
  | { end: 'refunded'; message: string }
  /** Not bought. Money that was paid before is still to be refunded. */
  | { end: 'refused'; failure: Refusal }
  /** Nobody knows whether it was bought. */
  | { end: 'unanswered'; kept: KeptPurchase<Purchase>; failure: unknown }
  /** Not paid. */
  | { end: 'failed'; step: PaymentStep; failure: unknown }
  /** Points or vouchers cover everything, so there is nothing to pay by card or at a bank. */
  | { end: 'nothingToPay' }
  /** The customer has gone elsewhere. */
  | { end: 'left' };

/**
 * Takes a payment and sends the purchase. Apart from the payment provider's sheets it shows nothing. `prepare`
 * resolves with null when there is nothing to buy after all.
 */
export async function buy<Purchase extends Body>(
  press: Press<Purchase>,
  prepare: () => Promise<Payment<Purchase> | null>,
): Promise<Ending<Purchase> | null> {
  try {
    const payment = await at('preparation', prepare);
    if (!payment) return null;
    const { method, write } = await at('preparation', async () => paymentOf(press.sale.kind, payment));
    if (method === 'cod' || method === 'wallet') return await sendUnpaid(press, payment.amount, write(null));
    if (payment.amount === 0) return { end: 'nothingToPay' };
    if (method === 'razorpay') return await goToBank(press, payment.amount, write(null));
    return await payFirst(press, payment.amount, method, write);
  } catch (error) {
    if (error instanceof StepFailure) return { end: 'failed', step: error.step, failure: error.failure };
    throw error;
  }
}

/** The method, and a function that writes the payment into the purchase. */
function paymentOf<Purchase extends Body>(kind: PurchaseKind, { method: code, purchase }: Payment<Purchase>) {
  const { payment, proof } = rulesOf(kind);
  const { method, ...names } = payment(code);
  const write = (key: string | null) =>
    ({ ...purchase, body: { ...purchase.body, ...names, ...proof(key) } }) as unknown as Purchase;
  return { method, write };
}

/** By cash or wallet. */
async function sendUnpaid<Purchase extends Body>(
  press: Press<Purchase>,
  amount: number,
  purchase: Purchase,
): Promise<Ending<Purchase>> {
  const kept = await keep(press, amount, purchase, {
    key: null,
    boughtBefore: await listed(press, purchase),
  });
  return press.isInFront() ? send(press, kept) : giveUp(press, kept);
}

async function goToBank<Purchase extends Body>(
  press: Press<Purchase>,
  amount: number,
  purchase: Purchase,
): Promise<Ending<Purchase>> {
  const { sale, user } = press;
  const { tempOrder, receipt } = rulesOf(sale.kind);
  const boughtBefore = await listed(press, purchase);
  const metaData = tempOrder(purchase, user.id);
  const sellerOrderNo = await at('tempOrder', () => createTempOrder({ metaData }));
  const kept = await keep(press, amount, purchase, { key: null, boughtBefore });
  if (!press.isInFront()) return giveUp(press, kept);
  const bankSelection: FpxBankSelectionParams = {
    sellerOrderNo,
    amount,
    buyerName: user.name ?? '',
    buyerEmail: user.email ?? '',
    productDesc: sale.labels.bank,
    callbackRoute: 'FpxPaymentReceipt',
    confirmParams: { orderType: receipt },
  };
  return { end: 'atBank', kept, bankSelection };
}

/** By card, Google Pay or Apple Pay. */
async function payFirst<Purchase extends Body>(
  press: Press<Purchase>,
  amount: number,
  method: PaymentHandler,
  write: (key: string) => Purchase,
): Promise<Ending<Purchase>> {
  const { sale, user } = press;
  const { name, email } = user;
  const { merchantName } = rulesOf(sale.kind);
  const intent = await at('intent', () =>
    createIntent({ name, amount: sale.kind === 'bill' ? String(amount) : amount, email }),
  );
  const { paymentIntent: clientSecret, paymentIntentId: key, customer } = intent;
  if (method === 'stripe') {
    const sheet = { clientSecret, customerId: customer?.id, merchantName };
    await at('cardSetup', () => succeed(setUpCardSheet(sheet)));
  }
  const kept = await keep(press, amount, write(key), { key, isReported: false });
  if (!press.isInFront()) return giveUp(press, kept);

  // The purchase stays kept after a failure too, because the money may have been taken all the same.
  if (method === 'stripe') {
    await at('card', () => succeed(showCardSheet()));
  } else {
    const currency = { countryCode: 'MY', currencyCode: 'MYR' } as const;
    const label = sale.labels.applePay;
    const asksForPhone = sale.kind !== 'booking';
    const options: PlatformPayOptions =
      method === 'google'
        ? { kind: 'google', testEnv: GOOGLE_PAY_TEST_ENV, merchantName, ...currency }
        : { kind: 'apple', label, amount: String(amount), asksForPhone, ...currency };
    await at('platformPay', () =>
      succeed(confirmPlatformPay(clientSecret, options)).catch((failure) => {
        print(`${method === 'google' ? 'Google' : 'Apple'} Payment failed or canceled`, failure.message);
        throw failure;
      }),
    );
  }
  const paid = { ...kept, proof: { key, isReported: true } };
  await keptPurchases.keep(user.id, paid);
  return send(press, paid);
}

/**
 * Sends a purchase, also one that was paid earlier: for the same key, the backend repeats its first answer. The
 * purchase stays kept until its final answer.
 */
export async function send<Purchase extends Body>(
  press: Press<Purchase>,
  kept: KeptPurchase<Purchase>,
): Promise<Ending<Purchase>> {
  if (!press.isSignedIn()) return { end: 'left' };
  const { user, sale } = press;
  try {
    const { data } = await sale.request(kept.purchase);
    return await complete(press, kept, data?.id ?? data?.parcelId, refundIn(data));
  } catch (failure) {
    if (!isRefusal(failure)) return { end: 'unanswered', kept, failure };
    const refund = refundIn(failure.reply.data, failure.message);
    if (refund !== undefined || kept.proof.key === null) await keptPurchases.forget(user.id, kept);
    return refund === undefined ? { end: 'refused', failure } : { end: 'refunded', message: refund };
  }
}

/** Ends the search for this purchase, and keeps other searches from taking it for theirs. */
export async function complete<Purchase>(
  { user }: { user: User },
  kept: KeptPurchase<Purchase>,
  id: number | undefined,
  refund?: string,
): Promise<Ending<Purchase>> {
  await keptPurchases.change(user.id, (all) =>
    all
      .filter(
        (other) =>
          other.id !== kept.id &&
          !(other.proof.key === null && other.kind === kept.kind && isSame(other.subject, kept.subject)),
      )
      .map((other) =>
        id !== undefined && other.proof.key === null && other.kind === kept.kind
          ? { ...other, proof: { key: null, boughtBefore: [...other.proof.boughtBefore, id] } }
          : other,
      ),
  );
  return { end: 'bought', kept, id, refund };
}

/**
 * Only a reply with a `status` says that nothing was made. After an empty reply, an HTTP error or a lost
 * connection nobody knows.
 */
const isRefusal = (failure: unknown): failure is Refusal =>
  failure instanceof Refusal && Boolean(failure.reply.status);

/** The backend's message when it has refunded the payment. */
function refundIn(data: unknown, otherwise = 'Your payment has been refunded.'): string | undefined {
  const { code, message } = (data ?? {}) as Bought;
  return code === 'REFUND_COMPLETED' ? message || otherwise : undefined;
}

/** What was there before. A thing that can be bought only once cannot have been. */
const listed = async <Purchase extends Body>({ sale, subject }: Press<Purchase>, purchase: Purchase) =>
  subject.isUnique ? [] : at('preparation', () => sale.search.list(purchase));

/** From here on the purchase can cost money. */
async function keep<Purchase extends Body>(
  { sale, subject, user }: Press<Purchase>,
  amount: number,
  purchase: Purchase,
  proof: KeptPurchase['proof'],
): Promise<KeptPurchase<Purchase>> {
  const startedAt = Date.now();
  const kept = { id: Math.random(), startedAt, kind: sale.kind, subject, amount, purchase, proof };
  await keptPurchases.keep(user.id, kept);
  return kept;
}

async function giveUp({ user }: { user: User }, kept: KeptPurchase): Promise<{ end: 'left' }> {
  await keptPurchases.forget(user.id, kept);
  return { end: 'left' };
}

async function succeed(payment: Promise<PaymentFailure | null>): Promise<void> {
  const failure = await payment;
  if (failure) throw new Error(failure.cancelled ? 'Payment cancelled' : failure.message);
}

/** Thrown when a payment fails before anything was paid. */
class StepFailure extends Error {
  constructor(
    readonly step: PaymentStep,
    readonly failure: unknown,
  ) {
    super(step);
  }
}

async function at<Result>(step: PaymentStep, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (failure) {
    throw new StepFailure(step, failure);
  }
}
