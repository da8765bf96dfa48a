import { GOOGLE_PAY_TEST_ENV } from '@/core/config/settings';
import { confirmPlatformPay, setUpCardSheet, showCardSheet } from '@/core/platform/payments';
import type { PaymentFailure, PlatformPayOptions } from '@/core/platform/types';
import type { User } from '@/core/store/records';
import { print } from '@/core/utils/print';
import { createIntent, createTempOrder } from '../../paymentsApi';
import type { FpxBankSelectionParams } from '../../types';
import { type KeptPurchase, keptPurchases } from './keptPurchases';
import { type Body, type PurchaseKind, rulesOf } from './purchaseKinds';
import { refundedPurchases } from './refundedPurchases';
import { send } from './sendPurchase';
import type { CheckoutPress, Ending, Payment, PaymentStep, Sale } from './types';

/** What the phone itself offers. */
type PhonePay = 'google' | 'apple';

/**
 * Takes a payment and sends the purchase. Apart from the payment provider's sheets it shows nothing. `prepare`
 * resolves with null when there is nothing to buy after all. `askToRetry` asks whether to pay once more for what
 * was refused and refunded with this message.
 */
export async function buy<Purchase extends Body>(
  press: CheckoutPress<Purchase>,
  prepare: () => Promise<Payment<Purchase> | null>,
  askToRetry: (message: string) => Promise<boolean>,
): Promise<Ending<Purchase> | null> {
  try {
    const payment = await at('preparation', prepare);
    if (!payment) return null;
    const { method, write } = await at('preparation', async () => paymentOf(press.sale.kind, payment));
    const { amount } = payment;
    if (amount === 0 && method !== 'cod' && method !== 'wallet') return { end: 'nothingToPay' };
    switch (method) {
      case 'cod':
      case 'wallet':
        return await sendAtOnce(press, amount, write(null));
      case 'razorpay':
        return await goToBank(press, amount, write(null));
      case 'stripe':
      case 'google':
      case 'apple': {
        const { user, sale } = press;
        const refunded = refundedPurchases.find(user.id, { ...payment, kind: sale.kind });
        if (!refunded) return await payFirst(press, amount, method, write);
        if (!(await askToRetry(refunded.message))) return null;
        refundedPurchases.forget(user.id, sale.kind);
        return await buy(press, prepare, askToRetry);
      }
    }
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

/** By cash or wallet. The backend takes the money from the wallet when it gets the purchase. */
async function sendAtOnce<Purchase extends Body>(
  press: CheckoutPress<Purchase>,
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
  press: CheckoutPress<Purchase>,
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
  press: CheckoutPress<Purchase>,
  amount: number,
  method: 'stripe' | PhonePay,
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
    const options = phonePayOptions(sale, method, amount);
    const provider = method === 'google' ? 'Google' : 'Apple';
    await at('platformPay', () => succeed(confirmPlatformPay(clientSecret, options), provider));
  }
  const paid = { ...kept, proof: { key, isReported: true } };
  await keptPurchases.keep(user.id, paid);
  return send(press, paid);
}

function phonePayOptions<Purchase extends Body>(
  { kind, labels }: Sale<Purchase>,
  method: PhonePay,
  amount: number,
): PlatformPayOptions {
  const country = { countryCode: 'MY', currencyCode: 'MYR' } as const;
  if (method === 'google') {
    const { merchantName } = rulesOf(kind);
    return { kind: 'google', testEnv: GOOGLE_PAY_TEST_ENV, merchantName, ...country };
  }
  const asksForPhone = kind !== 'booking';
  return { kind: 'apple', label: labels.applePay, amount: String(amount), asksForPhone, ...country };
}

/** What was there before, so that a search does not take it for this purchase. */
const listed = <Purchase extends Body>({ sale }: CheckoutPress<Purchase>, purchase: Purchase) =>
  at('preparation', () => sale.search.list(purchase));

/** From here on the purchase can cost money. */
async function keep<Purchase extends Body>(
  { sale, subject, user }: CheckoutPress<Purchase>,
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

async function succeed(payment: Promise<PaymentFailure | null>, provider = 'Card'): Promise<void> {
  const failure = await payment;
  if (!failure) return;
  print(`${provider} Payment failed or canceled`, failure.message);
  throw new Error(failure.cancelled ? 'Payment cancelled' : failure.message);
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
