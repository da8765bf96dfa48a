import { GOOGLE_PAY_TEST_ENV } from '@/core/config/settings';
import { confirmPlatformPay, setUpCardSheet, showCardSheet } from '@/core/platform/payments';
import type { PaymentFailure, PlatformPayOptions } from '@/core/platform/types';
import type { User } from '@/core/store/records';
import { isPaidWhenSent } from '@/core/utils/paymentMethods';
import { print } from '@/core/utils/print';
import type { FpxBankSelectionParams } from '../bank/types';
import { type KeptPurchase, keptPurchases } from '../earlier/keptPurchases';
import { verify } from '../earlier/lookAt';
import { type AnyPurchase, type PurchaseKind, rulesOf } from '../purchaseKinds';
import { createIntent, createTempOrder } from './paymentsApi';
import { refundedPurchases } from './refundedPurchases';
import { send } from './sendPurchase';
import type { CheckoutPress, EarlyEnding, Ending, Payment, PaymentStep, Questions } from './types';
import { untilActive } from './untilActive';

/** What the phone itself offers. */
type PhonePay = 'google' | 'apple';

/**
 * Takes a payment and sends the purchase. Apart from the payment provider's sheets it shows nothing. `prepare`
 * resolves with null when there is nothing to buy after all.
 */
export async function buy<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  prepare: () => Promise<Payment<Purchase> | null>,
  questions: Pick<Questions, 'toPayAgain'>,
): Promise<Ending<Purchase>> {
  const { user, sale } = press;
  try {
    const payment = await at('preparation', prepare);
    if (!payment) return { end: 'stopped' };
    const { method, write } = await at('preparation', async () => paymentOf(sale.kind, payment));
    if (isPaidWhenSent(method)) return await sendAtOnce(press, write(null), payment);
    if (method === 'razorpay') return await goToBank(press, write(null), payment);

    const amount = await confirmOnlinePrice(payment);
    const refunded = refundedPurchases.find(user.id, { ...payment, amount, kind: sale.kind });
    if (!refunded) return await payFirst(press, amount, method, write);
    if (!(await questions.toPayAgain(refunded.message))) return { end: 'stopped' };
    refundedPurchases.forget(user.id, sale.kind);
    return await buy(press, prepare, questions);
  } catch (error) {
    if (error instanceof EndedEarly) return error.ending;
    throw error;
  }
}

/** The method, and a function that writes the payment into the purchase. */
function paymentOf<Purchase extends AnyPurchase>(
  kind: PurchaseKind,
  { method: code, purchase }: Payment<Purchase>,
) {
  const { payment, proof } = rulesOf(kind);
  const { method, ...names } = payment(code);
  const write = (key: string | null) =>
    ({ ...purchase, body: { ...purchase.body, ...names, ...proof(key) } }) as unknown as Purchase;
  return { method, write };
}

type Priced = Pick<Payment<AnyPurchase>, 'confirmPrice'>;

/** By cash or wallet. The backend takes the money from the wallet when it gets the purchase. */
async function sendAtOnce<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  purchase: Purchase,
  priced: Priced,
): Promise<Ending<Purchase>> {
  const proof = await proofFor(press, purchase);
  const amount = await confirmPrice(priced);
  const kept = await keep(press, amount, purchase, { ...proof, sentAt: Date.now() });
  return press.isInFront() ? send(press, kept) : giveUp(press, kept);
}

async function goToBank<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  purchase: Purchase,
  priced: Priced,
): Promise<Ending<Purchase>> {
  const { sale, labels, user } = press;
  const { tempOrder, receipt } = rulesOf(sale.kind);
  const proof = await proofFor(press, purchase);
  const amount = await confirmOnlinePrice(priced);
  const metaData = tempOrder(purchase, user.id);
  const sellerOrderNo = await at('tempOrder', () => createTempOrder({ metaData }));
  const kept = await keep(press, amount, purchase, { ...proof, sentAt: null });
  if (!press.isInFront()) return giveUp(press, kept);
  const bankSelection: FpxBankSelectionParams = {
    sellerOrderNo,
    amount,
    buyerName: user.name ?? '',
    buyerEmail: user.email ?? '',
    productDesc: labels.bank,
    callbackRoute: 'FpxPaymentReceipt',
    confirmParams: { orderType: receipt },
  };
  return { end: 'atBank', kept, bankSelection };
}

/** By card, Google Pay or Apple Pay. */
async function payFirst<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  amount: number,
  method: 'stripe' | PhonePay,
  write: (key: string) => Purchase,
): Promise<Ending<Purchase>> {
  const { sale, user } = press;
  const { name, email } = user;
  const { merchantName, isAmountText } = rulesOf(sale.kind);
  const intent = await at('intent', () =>
    createIntent({ name, amount: isAmountText ? String(amount) : amount, email }),
  );
  const { paymentIntent: clientSecret, paymentIntentId: key, customer } = intent;
  if (method === 'stripe') {
    const sheet = { clientSecret, customerId: customer?.id, merchantName };
    await at('cardSetup', () => succeed(setUpCardSheet(sheet)));
  }
  const kept = await keep(press, amount, write(key), { key, isReported: false });
  // A sheet that opens while the app is not in front may never answer.
  await untilActive();
  if (!press.isInFront()) return giveUp(press, kept);

  /** Counts the time anew: the sheet may have been open for hours. */
  async function noteClosed(isReported: boolean): Promise<KeptPurchase<Purchase>> {
    const closed = { ...kept, startedAt: Date.now(), proof: { key, isReported } };
    await keptPurchases.keep(user.id, closed);
    return closed;
  }
  try {
    if (method === 'stripe') await at('card', () => arrive(key, succeed(showCardSheet())));
    else await at('platformPay', () => arrive(key, payByPhone(press, method, amount, clientSecret)));
  } catch (failure) {
    // The money may have been taken all the same, or still be.
    await noteClosed(false);
    throw failure;
  }
  return send(press, await noteClosed(true));
}

/**
 * On Android a sheet closes when the customer comes back from their bank's app through a notification of this app,
 * although they have approved the payment. So a failure only counts once the backend has not got the money either.
 */
async function arrive(key: string, payment: Promise<void>): Promise<void> {
  try {
    await payment;
  } catch (failure) {
    const { state } = await verify(key);
    if (state === 'paid') return;
    const isCancelled = failure instanceof SheetFailure && failure.isCancelled;
    throw state === 'unknown' && !isCancelled ? new EndedEarly({ end: 'maybePaid' }) : failure;
  }
}

function payByPhone<Purchase extends AnyPurchase>(
  press: CheckoutPress<Purchase>,
  method: PhonePay,
  amount: number,
  clientSecret: string,
): Promise<void> {
  const payment = confirmPlatformPay(clientSecret, phonePayOptions(press, method, amount));
  return succeed(payment, method === 'google' ? 'Google' : 'Apple');
}

function phonePayOptions<Purchase extends AnyPurchase>(
  { sale, labels }: CheckoutPress<Purchase>,
  method: PhonePay,
  amount: number,
): PlatformPayOptions {
  const { merchantName, needsNoPhone } = rulesOf(sale.kind);
  const country = { countryCode: 'MY', currencyCode: 'MYR' } as const;
  if (method === 'google') {
    return { kind: 'google', testEnv: GOOGLE_PAY_TEST_ENV, merchantName, ...country };
  }
  const asksForPhone = !needsNoPhone;
  return { kind: 'apple', label: labels.applePay, amount: String(amount), asksForPhone, ...country };
}

/** Without a key. It names what was there before, so that a search does not take that for this purchase. */
async function proofFor<Purchase extends AnyPurchase>({ sale }: CheckoutPress<Purchase>, purchase: Purchase) {
  const boughtBefore = await at('preparation', () => sale.search.list(purchase));
  return { key: null, boughtBefore } as const;
}

async function confirmPrice(priced: Priced): Promise<number> {
  const amount = await at('preparation', priced.confirmPrice);
  if (amount === null) throw new EndedEarly({ end: 'stopped' });
  return amount;
}

async function confirmOnlinePrice(priced: Priced): Promise<number> {
  const amount = await confirmPrice(priced);
  if (amount === 0) throw new EndedEarly({ end: 'nothingToPay' });
  return amount;
}

/** From here on the purchase can cost money. */
async function keep<Purchase extends AnyPurchase>(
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
  throw new SheetFailure(failure);
}

class SheetFailure extends Error {
  readonly isCancelled: boolean;

  constructor({ cancelled, message }: PaymentFailure) {
    super(cancelled ? 'Payment cancelled' : message);
    this.isCancelled = cancelled;
  }
}

/** Thrown when a payment ends before anything was paid. */
class EndedEarly extends Error {
  constructor(readonly ending: EarlyEnding) {
    super(ending.end);
  }
}

async function at<Result>(step: PaymentStep, work: () => Promise<Result>): Promise<Result> {
  try {
    return await work();
  } catch (failure) {
    throw failure instanceof EndedEarly ? failure : new EndedEarly({ end: 'failed', step, failure });
  }
}
