/*
 * Runs purchases from the press on the button to their ending, against a backend and a payment
 * provider that exist only in memory, and then checks what the next press would do. The provider's
 * mocks add payments to `world`, `request` adds orders, and the search and the payment check read
 * both back. A test makes one of these calls fail or the app stop, buys through `pay` or `buyAs`,
 * and compares the ending with what `kept` and `pressAgain` report. `beforeEach` has to renew the
 * world and the storage, because kept purchases would otherwise reach the next test.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import * as provider from '@/core/platform/payments';
import { hook } from '@/core/platform/sandboxHook';
import { storage } from '@/core/platform/storage';
import { clearUser, setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { bankPurchases, noteAtBank } from '../bank/bankPurchases';
import { HOUR, keptPurchases, MINUTE } from '../earlier/keptPurchases';
import { refundDoubles } from '../earlier/refundDoubles';
import { finish, settlePurchases } from '../earlier/settlePurchases';
import * as api from './paymentsApi';
import { buy } from './runPayment';
import type { CheckoutPress, Ending } from './types';

jest.mock('@/core/platform/payments');
jest.mock('./paymentsApi');

type Wish = { amount?: number; dish?: string; orderId?: number | null };
/**
 * The tests fill in only `dish` and `orderId`. `buy` adds the payment fields before `request` sees
 * the purchase.
 */
type Order = {
  body: { dish: string; orderId: number | null; paymentTypeId: number; razorPayOrderId: string };
};

const lost = new Error('Network Error');
const declined = { cancelled: false, message: 'Your card was declined.' };
const refusal = (message: string, data: unknown = null) => new Refusal({ status: 'ERROR', message, data });
const refunded = refusal('', { code: 'REFUND_COMPLETED', message: 'Refunded.' });

/** The backend and the payment provider. Payments are numbered, and so is what they have bought. */
const world = {
  paid: new Set<string>(),
  orders: [] as { id: number; key: string | null }[],
  isInFront: true,
  /** The app is killed when it gets here. */
  killedAt: null as string | null,
  // `reach` calls this only at the step in `killedAt`. The tests that kill the app put the
  // resolver of their race here.
  kill() {},
  /** Whether what was bought has been delivered. */
  hasEnded: false,
};

/**
 * Stops its caller for good at the chosen step, as a killed app would. `kill` tells the test, and
 * the promise that never settles keeps the code behind it from running. With "paid", the money is
 * in `world.paid`, yet the sheet never reports it.
 */
async function reach(step: string): Promise<void> {
  if (step !== world.killedAt) return;
  world.kill();
  await new Promise(() => {});
}

/**
 * Plays the backend's part in ordering. "sending" stops before the order exists, "bought" after it
 * exists but before its answer. A payment buys only once: a second request with pi_1 returns the
 * first order's id.
 */
const request = jest.fn(async ({ body }: Order) => {
  await reach('sending');
  const key = body.razorPayOrderId;
  // Null must not count as a key, or the second wallet purchase would be taken for the first and
  // get its order.
  const known = key && world.orders.find((order) => order.key === key);
  const order = known || { id: world.orders.length + 1, key };
  if (!known) world.orders.push(order);
  await reach('bought');
  return { status: 'OK', data: { id: order.id } as { id: number; code?: string; message?: string } };
});

const press: CheckoutPress<Order> = {
  sale: {
    kind: 'food',
    request,
    search: { list: async () => world.orders.map(({ id }) => id), hasEnded: async () => world.hasEnded },
  },
  labels: { applePay: 'Order Payment', bank: 'Food Order Payment' },
  subject: { id: 'laksa', words: 'Warung Mak Timah' },
  user: { id: 7, email: 'aina@example.com', name: 'Aina' },
  isInFront: () => world.isInFront,
};

const toPayAgain = jest.fn(async (_reason: string) => true);

/** Buys something else than `press` says, or in another way. */
const buyAs = (
  checkout: typeof press,
  method: string,
  { amount = 12.5, dish = 'laksa', orderId = null }: Wish = {},
) =>
  buy(
    checkout,
    async () => ({ method, purchase: { body: { dish, orderId } }, confirmPrice: async () => amount }),
    { toPayAgain },
  );

/**
 * An amount or dish left out arrives as undefined, for which `buyAs` puts 12.50 and laksa. An
 * amount of 0 stays 0, since defaults replace only undefined.
 */
const pay = (method: string, amount?: number, dish?: string) => buyAs(press, method, { amount, dish });

const kept = () => keptPurchases.of<Order>(7, 'food');

/** What the next press on the button does. */
async function pressAgain(subject = press.subject, answer: 'finish' | 'payAgain' | null = null) {
  const questions: unknown[] = [];
  const next = await settlePurchases(
    { ...press, subject },
    {
      async aboutPaid(question) {
        questions.push(question);
        return answer;
      },
      async toOrderAgain() {
        questions.push('order again?');
        return true;
      },
    },
  );
  const bought = next?.end === 'bought' ? next.kept.subject.id : undefined;
  // No ending means that nothing from before stands in the way, written here as "buys".
  return { end: next?.end ?? 'buys', questions, bought };
}

beforeEach(() => {
  localStorage.clear();
  store.dispatch(setUser(press.user));
  jest.clearAllMocks();
  // Changes the object in place, since the mocks hold on to `world` itself. `kill` may stay as it
  // was, because nothing calls it while `killedAt` is null.
  Object.assign(world, {
    paid: new Set(),
    orders: [],
    isInFront: true,
    killedAt: null,
    hasEnded: false,
  });
  let intents = 0;
  jest.mocked(api.createIntent).mockImplementation(async () => {
    intents += 1;
    return { paymentIntent: `secret_${intents}`, paymentIntentId: `pi_${intents}` };
  });
  jest.mocked(api.createTempOrder).mockResolvedValue('81');
  jest.mocked(provider.setUpCardSheet).mockResolvedValue(null);
  // Reads `intents` only when the money moves, so it pays the latest intent, pi_1 for the first
  // one of a test.
  const takeMoney = async () => {
    await reach('paying');
    world.paid.add(`pi_${intents}`);
    await reach('paid');
    return null;
  };
  jest.mocked(provider.showCardSheet).mockImplementation(takeMoney);
  jest.mocked(provider.confirmPlatformPay).mockImplementation(takeMoney);
  // Paid and bought are told apart: a key in `world.paid` without an order is verified but has no
  // `orderId`.
  jest.spyOn(apiEndpoints.order, 'checkIsPaymentVerified').mockImplementation(async (key) => ({
    isVerified: world.paid.has(key),
    orderId: world.orders.find((order) => order.key === key)?.id,
  }));
});

test.each([
  ['COD', 1, 'cod', null],
  ['wallet', 3, 'vuzezuzed', null],
  ['online_payment', 2, 'stripe', 'pi_1'],
  ['gp_ap', 2, 'google', 'pi_1'],
])('"%s" buys with the payment in the purchase, and nothing is kept', async (method, id, name, key) => {
  expect(await pay(method)).toMatchObject({ end: 'bought', id: 1 });
  const body = {
    dish: 'laksa',
    orderId: null,
    paymentTypeId: id,
    paymentTypeName: name,
    razorPayOrderId: key,
  };
  expect(request.mock.calls).toEqual([[{ body }]]);
  expect(await kept()).toEqual([]);
});

test('the price is confirmed last, and a new one is not paid', async () => {
  const list = jest.fn(async () => []);
  async function confirmPrice() {
    expect(list).toHaveBeenCalled();
    return null;
  }
  const purchase = { body: { dish: 'laksa', orderId: null } };
  const checkout = { ...press, sale: { ...press.sale, search: { list } } };
  const ending = await buy(checkout, async () => ({ method: 'wallet', purchase, confirmPrice }), {
    toPayAgain,
  });
  expect(ending).toEqual({ end: 'stopped' });
  expect(request).not.toHaveBeenCalled();
});

describe('the app is killed', () => {
  const paid = { amount: 12.5, subject: press.subject, isCertain: true };
  // The columns end with the next ending, the questions and the number of orders. A charged card
  // without an order leads to a question, which `aboutPaid` answers with null here, so the press
  // stops. A wallet purchase has no payment to check: a new order counts as bought, and without
  // one the customer is asked whether to order again.
  test.each<[string, string, string, string, unknown[], number]>([
    ['online_payment', 'paying', 'before the card is charged', 'buys', [], 0],
    ['online_payment', 'paid', 'before the sheet reports the payment', 'stopped', [paid], 0],
    ['gp_ap', 'sending', 'before the paid purchase is sent', 'stopped', [paid], 0],
    ['online_payment', 'bought', 'before the answer to a paid purchase', 'bought', [], 1],
    ['wallet', 'sending', 'before a wallet purchase is sent', 'buys', ['order again?'], 0],
    ['wallet', 'bought', 'before the answer to a wallet purchase', 'bought', [], 1],
  ])('%s, %s: %s', async (method, killedAt, _when, end, questions, orders) => {
    world.killedAt = killedAt;
    // `pay` never settles once the app is killed, so the race ends through `kill` instead. Without
    // it the test would wait until its timeout.
    await Promise.race([
      pay(method),
      new Promise<void>((resolve) => {
        world.kill = resolve;
      }),
    ]);
    world.killedAt = null;
    expect(await pressAgain()).toMatchObject({ end, questions });
    expect(world.orders).toHaveLength(orders);
  });
});

// Each row breaks one step before the purchase is sent. No money arrives, so the next press may
// buy without a question. The broken mocks last for the whole test, and `beforeEach` repairs them.
test.each<[string, string, () => void]>([
  ['online_payment', 'intent', () => jest.mocked(api.createIntent).mockRejectedValue(lost)],
  ['online_payment', 'cardSetup', () => jest.mocked(provider.setUpCardSheet).mockResolvedValue(declined)],
  ['online_payment', 'card', () => jest.mocked(provider.showCardSheet).mockResolvedValue(declined)],
  ['gp_ap', 'platformPay', () => jest.mocked(provider.confirmPlatformPay).mockResolvedValue(declined)],
  ['fpx', 'tempOrder', () => jest.mocked(api.createTempOrder).mockRejectedValue(lost)],
])('by %s, nothing is sent when the step "%s" fails', async (method, step, fail) => {
  fail();
  expect(await pay(method)).toMatchObject({ end: 'failed', step });
  expect(request).not.toHaveBeenCalled();
  expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });
});

test('a payment that arrives although the sheet reports a failure counts, or is asked about when it is late', async () => {
  jest.mocked(provider.showCardSheet).mockImplementationOnce(async () => {
    // The world gets the money although the sheet says no. The payment check decides, not the
    // sheet.
    world.paid.add('pi_1');
    return declined;
  });
  expect(await pay('online_payment')).toMatchObject({ end: 'bought' });

  jest.mocked(provider.showCardSheet).mockResolvedValueOnce(declined);
  expect(await pay('online_payment')).toMatchObject({ end: 'failed', step: 'card' });
  // The wallet buys the same laksa before pi_2 arrives, so the question has to say that it has
  // been bought again.
  await pay('wallet');
  world.paid.add('pi_2');
  const next = await pressAgain(press.subject, 'finish');
  expect(next).toMatchObject({ end: 'bought', questions: [{ isBoughtAgain: true }] });
  expect(world.orders).toMatchObject([{ key: 'pi_1' }, { key: null }, { key: 'pi_2' }]);
});

test('who has closed a sheet that was open for hours is asked when the bank takes the money after all', async () => {
  const start = Date.now();
  const now = jest.spyOn(Date, 'now');
  jest.mocked(provider.showCardSheet).mockImplementationOnce(async () => {
    // The attempt is two hours old by the time the sheet closes. It must still be known then: the
    // first press finds no payment and asks nothing, but the second, after pi_1 has arrived, asks
    // about it.
    now.mockReturnValue(start + 2 * HOUR);
    return declined;
  });
  await pay('online_payment');
  expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });
  world.paid.add('pi_1');
  expect(await pressAgain()).toMatchObject({ end: 'stopped', questions: [{ isCertain: true }] });
  now.mockRestore();
});

describe('an answer to the purchase', () => {
  // An empty reply is a `Refusal` too, but says nothing about the purchase. It must end as
  // "unanswered" and be kept, or an order that was made after all would be forgotten.
  const empty = new Refusal({ status: '', data: null });
  // The last column tells whether the purchase is still kept. After a refusal the wallet leaves
  // nothing to follow up, while a charged card does: its money has bought nothing. A refund
  // settles that.
  test.each<[string, string, unknown, Ending<Order>['end'], boolean]>([
    ['a refusal', 'wallet', refusal('Sold out.'), 'refused', false],
    ['a refusal', 'online_payment', refusal('Sold out.'), 'refused', true],
    ['a refund', 'online_payment', refunded, 'refunded', false],
    ['an empty reply', 'wallet', empty, 'unanswered', true],
    ['an HTTP error with a message', 'wallet', { status: 'ERROR', message: 'Down.' }, 'unanswered', true],
    ['no reply', 'online_payment', lost, 'unanswered', true],
  ])('%s by %s', async (_what, method, failure, end, isKept) => {
    request.mockRejectedValueOnce(failure);
    expect(await pay(method)).toMatchObject({ end });
    expect(await kept()).toHaveLength(isKept ? 1 : 0);
  });
});

test('a refund is kept until the customer can read of it: the phone may end the app before', async () => {
  request.mockImplementationOnce(async () => {
    hook.setAppState('background');
    throw refunded;
  });
  // `refundedPurchases` outlives a test. As its notes match only the same purchase, rojak here
  // raises no question about the laksa of a later test.
  const payment = pay('online_payment', 12.5, 'rojak');
  await new Promise((resolve) => setTimeout(resolve));
  expect(request).toHaveBeenCalled();
  expect(await kept()).toMatchObject([{ proof: { isReported: true } }]);
  hook.setAppState('active');
  expect(await payment).toMatchObject({ end: 'refunded' });
  expect(await kept()).toEqual([]);
});

test('what was refunded is paid for again only if the customer wants to', async () => {
  const refuseOnce = () => request.mockRejectedValueOnce(refunded);
  refuseOnce();
  expect(await pay('online_payment')).toMatchObject({ end: 'refunded' });
  toPayAgain.mockResolvedValueOnce(false);
  // Another method raises the same question, because `textOf` leaves the payment fields out of the
  // comparison.
  expect(await pay('gp_ap')).toEqual({ end: 'stopped' });
  expect(toPayAgain.mock.calls).toEqual([['Refunded.']]);
  expect(api.createIntent).toHaveBeenCalledTimes(1);

  refuseOnce();
  expect(await pay('online_payment')).toMatchObject({ end: 'refunded' });
  expect(toPayAgain).toHaveBeenCalledTimes(2);
  // Another price, another dish and the wallet need no question.
  refuseOnce();
  await pay('online_payment', 12);
  refuseOnce();
  await pay('online_payment', 12.5, 'satay');
  await pay('wallet');
  // The wallet has just bought, which makes the app forget the refunds of this kind. The first
  // price and dish therefore need no question any more.
  await pay('online_payment');
  expect(toPayAgain).toHaveBeenCalledTimes(2);
});

test.each(['wallet', 'online_payment', 'fpx'])(
  'nothing is paid by %s once the customer has left the checkout',
  async (method) => {
    world.isInFront = false;
    expect(await pay(method)).toEqual({ end: 'left' });
    expect(request).not.toHaveBeenCalled();
    expect(provider.showCardSheet).not.toHaveBeenCalled();
    expect(await kept()).toEqual([]);
  },
);

test('no sheet opens while the app is not in front, nor later if the customer has left', async () => {
  hook.setAppState('background');
  const payment = pay('gp_ap');
  await new Promise((resolve) => setTimeout(resolve));
  // The intent takes no money and may be made in the background; only the sheet waits. The
  // customer leaves during that wait, so the check for this has to follow it.
  expect(api.createIntent).toHaveBeenCalled();
  world.isInFront = false;
  hook.setAppState('active');
  expect(await payment).toEqual({ end: 'left' });
  expect(provider.confirmPlatformPay).not.toHaveBeenCalled();
});

test('a purchase whose customer signs out during the payment waits for them', async () => {
  jest.mocked(provider.showCardSheet).mockImplementation(async () => {
    world.paid.add('pi_1');
    // The money has been taken when the user is gone. Sending must stop here, and the note must
    // stay under user 7 for the next sign-in.
    store.dispatch(clearUser());
    return null;
  });
  expect(await pay('online_payment')).toEqual({ end: 'left' });
  expect(request).not.toHaveBeenCalled();
  store.dispatch(setUser(press.user));
  expect(await pressAgain(press.subject, 'finish')).toMatchObject({ end: 'bought' });
});

test('a purchase that the device cannot store is kept until the app closes', async () => {
  hook.storageFails = true;
  request.mockRejectedValueOnce(lost);
  expect(await pay('online_payment')).toMatchObject({ end: 'unanswered' });
  expect(await pressAgain(press.subject, 'finish')).toMatchObject({ end: 'bought' });
  hook.storageFails = false;
});

test('a paid purchase outlives a moment in which the device cannot be read', async () => {
  const locked = new Error('The device is locked');
  request.mockRejectedValueOnce(lost);
  await pay('online_payment');
  const read = jest.spyOn(storage, 'getValue').mockRejectedValue(locked);
  // User 7 has been read before, so the notes are still at hand without the device. User 8 has
  // not: both calls have to reject, because an empty list would hide what is stored, and writing
  // after it would erase that.
  expect(await kept()).toHaveLength(1);
  await keptPurchases.change(7, (all) => all);
  await expect(keptPurchases.of(8, 'food')).rejects.toBe(locked);
  await expect(keptPurchases.change(8, (all) => all)).rejects.toBe(locked);
  read.mockRestore();
  expect(await kept()).toHaveLength(1);

  localStorage.setItem('purchases.8', '[{');
  expect(await keptPurchases.of(8, 'food')).toEqual([]);
});

test('who has got a purchase without an answer may buy the same again', async () => {
  request.mockImplementationOnce(async ({ body }) => {
    world.orders.push({ id: 1, key: body.razorPayOrderId });
    throw lost;
  });
  expect(await pay('online_payment')).toMatchObject({ end: 'unanswered' });
  // Order 1 carries pi_1 and has been delivered, so the lost answer needs no follow-up and the
  // same may be bought anew.
  world.hasEnded = true;
  expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });
  expect(await kept()).toEqual([]);
});

test('only cash and the wallet pay for what costs nothing', async () => {
  expect(await pay('online_payment', 0)).toEqual({ end: 'nothingToPay' });
  expect(await pay('fpx', 0)).toEqual({ end: 'nothingToPay' });
  expect(await pay('wallet', 0)).toMatchObject({ end: 'bought' });
});

describe('a lost purchase that was not made', () => {
  const other = { id: 'satay', words: 'Satay House' };
  const buyOther = (method = 'wallet') => buyAs({ ...press, subject: other }, method, { dish: 'satay' });

  test('never takes another one for itself', async () => {
    request.mockRejectedValueOnce(lost);
    await pay('wallet');
    expect(await pressAgain(other)).toEqual({ end: 'buys', questions: ['order again?'] });
    // Not every answer names what was made.
    request.mockImplementationOnce(async () => {
      world.orders.push({ id: 1, key: null });
      return { status: 'OK', data: {} as { id: number } };
    });
    await buyOther();
    // Order 1 is new since the laksa was sent, but satay was bought in between. It must not be
    // given to the laksa, which stays kept and is asked about.
    expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
    expect(await kept()).toHaveLength(1);
  });

  test('is asked about once before another cart is paid for', async () => {
    request.mockRejectedValueOnce(lost);
    const cart = { ...press.subject, isUnique: true };
    await buyAs({ ...press, subject: cart }, 'COD');
    const another = { ...other, isUnique: true };
    expect(await pressAgain(another)).toEqual({ end: 'buys', questions: ['order again?'] });
    expect(await pressAgain(another)).toEqual({ end: 'buys', questions: [] });
  });

  test('may still arrive, also after the same was bought again', async () => {
    request.mockRejectedValueOnce(lost);
    await pay('wallet');
    expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
    // Not every answer names what was made.
    request.mockImplementationOnce(async () => {
      world.orders.push({ id: 1, key: null });
      return { status: 'OK', data: {} as { id: number } };
    });
    await pay('wallet');
    expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });
    // Order 1 belongs to the second laksa, although its answer gave no id. Only order 2 can be the
    // lost one, so the press reports it instead of buying a third.
    world.orders.push({ id: 2, key: null });
    expect(await pressAgain()).toEqual({ end: 'bought', questions: [], bought: 'laksa' });
    expect(await kept()).toEqual([]);
  });

  test.each(['wallet', 'online_payment'])(
    'does not take a later one by %s for itself whose answer got lost too',
    async (method) => {
      request.mockRejectedValueOnce(lost);
      await pay('wallet');
      request.mockImplementationOnce(async ({ body }) => {
        world.orders.push({ id: 1, key: body.razorPayOrderId });
        throw lost;
      });
      await buyOther(method);
      // The press is for laksa, but the only order has come since satay was sent, so satay gets
      // it. The second press finds the laksa still without an order.
      expect(await pressAgain()).toEqual({ end: 'bought', questions: [], bought: 'satay' });
      expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
    },
  );

  test('does not take an earlier one for itself, even if it can be bought only once', async () => {
    world.orders.push({ id: 1, key: null });
    request.mockRejectedValueOnce(lost);
    const offer = { ...press.subject, isUnique: true };
    await buyAs({ ...press, subject: offer }, 'wallet');
    // Order 1 was already there before the offer was sent and so cannot have come from it. Being
    // the only order in the list proves nothing.
    expect(await pressAgain(offer)).toEqual({ end: 'buys', questions: [] });
  });
});

test('a payment at a bank may arrive as soon as the customer goes there, until the bank refuses it', async () => {
  const goToBank = async () => {
    const ending = await pay('fpx');
    if (ending.end !== 'atBank') throw new Error(ending.end);
    noteAtBank(ending, press);
    return bankPurchases.get('81');
  };
  const first = await goToBank();
  expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });
  await first?.send();
  expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
  await first?.note('refused');
  expect(await pressAgain()).toEqual({ end: 'buys', questions: [] });

  const left = await goToBank();
  // Two visits to the bank, but only one refusal follows. The visit without an answer may still
  // have been paid, so the question has to stay.
  for (const _bank of ['left without an answer', 'refusing']) await left?.send();
  await left?.note('refused');
  expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
  await keptPurchases.change(press.user.id, () => []);

  const second = await goToBank();
  await second?.send();
  await second?.note('approved');
  expect(await second?.settle(true)).toBe(false);
  expect(await pressAgain()).toEqual({ end: 'buys', questions: ['order again?'] });
  world.orders.push({ id: 1, key: null });
  expect(await pressAgain()).toEqual({ end: 'bought', questions: [], bought: 'laksa' });
});

test('what arrives while the customer thinks about ordering again is not ordered again', async () => {
  request.mockRejectedValueOnce(lost);
  await pay('wallet');
  const aboutPaid = async () => null;
  const toOrderAgain = async () => {
    // The order appears while the question is open. The yes that follows must not count before the
    // search has run once more.
    world.orders.push({ id: 1, key: null });
    return true;
  };
  expect(await settlePurchases(press, { aboutPaid, toOrderAgain })).toMatchObject({ end: 'bought' });
});

test('who pays for a cart again hears where the money is that a bank has got for it', async () => {
  // The backend could not place it.
  const search = { list: async () => [] };
  const cart = { ...press, sale: { ...press.sale, search }, subject: { ...press.subject, isUnique: true } };
  const atBank = await buyAs(cart, 'fpx', { orderId: 3 });
  if (atBank.end !== 'atBank') throw new Error(atBank.end);
  noteAtBank(atBank, cart);
  await bankPurchases.get('81')?.note('approved');
  const ending = await buyAs(cart, 'wallet', { orderId: 3 });
  if (ending.end !== 'bought') throw new Error(ending.end);
  const alerts: string[] = [];
  const end = alertEmitter.on('showAlert', ({ message }) => alerts.push(message));
  await refundDoubles(cart, ending.kept);
  expect(await kept()).toEqual([]);

  // Another phone has ordered the cart for cash.
  const approved = { ...atBank.kept, proof: { key: null, boughtBefore: [], sentAt: 0, isPending: false } };
  // Here the bank's own purchase is passed as the one that was bought, for a cart that is due in
  // cash. The bank's money comes on top of that cash, so the same message applies.
  await refundDoubles({ ...cart, sale: { ...cart.sale, isDueInCash: async () => true } }, approved);
  end();
  const twice = 'You had paid twice for Warung Mak Timah. Please look for RM 12.50 in your wallet.';
  expect(alerts).toEqual([twice, twice]);
});

test('what waits at the list of banks has to be looked at again once its price or time may have passed', async () => {
  const [start, now] = [Date.now(), jest.spyOn(Date, 'now')];
  const isOutdated = async (sale: Partial<typeof press.sale>, minutes: number) => {
    now.mockReturnValue(start);
    const checkout = { ...press, sale: { ...press.sale, ...sale } };
    const ending = await buyAs(checkout, 'fpx');
    if (ending.end !== 'atBank') throw new Error(ending.end);
    noteAtBank(ending, checkout);
    now.mockReturnValue(start + minutes * MINUTE);
    return bankPurchases.get('81')?.isOutdated();
  };
  expect([await isOutdated({}, 9), await isOutdated({}, 10)]).toEqual([false, true]);
  const timeOf = () => start + 5 * MINUTE;
  // The chosen time, 5 minutes ahead, ends this sooner than the 10 minutes above: 4 minutes are
  // fine, 6 are too many.
  expect([await isOutdated({ timeOf }, 4), await isOutdated({ timeOf }, 6)]).toEqual([false, true]);
  now.mockRestore();
});

test('while a payment cannot be asked about, nothing that it may have bought is taken for another one', async () => {
  request.mockRejectedValueOnce(lost);
  await pay('wallet');
  const loseAnswer = async ({ body }: Order) => {
    world.orders.push({ id: 1, key: body.razorPayOrderId });
    throw lost;
  };
  request.mockImplementationOnce(loseAnswer);
  await pay('online_payment');
  // Order 1 was bought by pi_1, but without the payment check it could as well be the wallet's.
  // The press therefore fails instead of guessing.
  jest.spyOn(apiEndpoints.order, 'checkIsPaymentVerified').mockRejectedValueOnce(lost);
  expect(await pressAgain()).toEqual({ end: 'failed', questions: [] });
});

test('a refund whose answer got lost is still asked about', async () => {
  request.mockRejectedValueOnce(lost);
  await pay('online_payment');
  const [paid] = await kept();
  const closedBefore = { ...paid, proof: { key: 'pi_1', isReported: false } };
  await keptPurchases.keep(press.user.id, closedBefore);
  request.mockRejectedValueOnce(lost);
  expect(await finish(press, closedBefore)).toMatchObject({ end: 'unanswered' });
  // The money has gone back, so the payment check says no. The question has to come all the same,
  // since the answer that told of the refund never arrived.
  world.paid.delete('pi_1');
  expect(await pressAgain()).toMatchObject({ questions: [{ isCertain: true }] });
});

test('what a bank has got is kept until the customer has heard what became of it', async () => {
  const start = Date.now();
  const atBank = await pay('fpx');
  if (atBank.end !== 'atBank') throw new Error(atBank.end);
  noteAtBank(atBank, press);
  await bankPurchases.get('81')?.note('approved');
  const now = jest.spyOn(Date, 'now').mockReturnValue(start + 25 * HOUR);
  // 25 hours do not remove a payment that the bank has approved. It goes with `noteAsMissing`,
  // once the customer has been told.
  expect(await kept()).toHaveLength(1);
  await keptPurchases.noteAsMissing(press.user.id, atBank.kept);
  expect(await kept()).toEqual([]);
  now.mockRestore();
});

test('what is paid besides for a cart is refunded once the cart is bought', async () => {
  const cart = { ...press, subject: { ...press.subject, isUnique: true } };
  const payForCart = () => buyAs(cart, 'online_payment', { orderId: 3 });
  request.mockRejectedValueOnce(lost);
  await payForCart();
  const ending = await payForCart();
  const data = { id: 3, code: 'REFUND_COMPLETED', message: 'Refunded.' };
  // Has to be set after `payForCart`, which would use it up. `refundDoubles` sends the first
  // payment again and gets this answer, as its cart has been bought by the second.
  request.mockResolvedValueOnce({ status: 'OK', data });
  const alerts: string[] = [];
  alertEmitter.on('showAlert', ({ message }) => alerts.push(message));
  if (ending.end === 'bought') await refundDoubles(cart, ending.kept);
  expect(alerts).toEqual(['You had paid twice for Warung Mak Timah. RM 12.50 has been refunded.']);
  expect(await kept()).toEqual([]);
});

describe('an offer, which can be bought only once,', () => {
  const onBought = jest.fn();
  const { sale, subject } = press;
  const offer = { ...press, sale: { ...sale, onBought }, subject: { ...subject, isUnique: true } };
  const buyOffer = (method: string) => buyAs(offer, method);
  // Unlike a plain rejection with `lost`, here the backend has made the order and only its answer
  // goes missing.
  const loseAnswer = () =>
    request.mockImplementationOnce(async ({ body }) => {
      world.orders.push({ id: 1, key: body.razorPayOrderId });
      throw lost;
    });

  test('belongs to the payment that has bought it, not to one at a bank before', async () => {
    const ending = await buyOffer('fpx');
    if (ending.end !== 'atBank') throw new Error(ending.end);
    noteAtBank(ending, offer);
    await bankPurchases.get('81')?.send();
    loseAnswer();
    await buyOffer('online_payment');
    // The bank's purchase comes first in the list. Order 1 is new to both, but its key is that of
    // the card, so the finished one must have the card's id.
    const [, paid] = await kept();
    expect(await finish(offer, paid)).toMatchObject({ end: 'bought', kept: { id: paid.id } });
  });

  test('that was bought twice after all is told of each time', async () => {
    request.mockRejectedValueOnce(lost);
    await buyOffer('online_payment');
    const ending = await buyOffer('online_payment');
    if (ending.end !== 'bought') throw new Error(ending.end);
    const alerts: string[] = [];
    const end = alertEmitter.on('showAlert', ({ message }) => alerts.push(message));
    await refundDoubles(offer, ending.kept);
    end();
    // The first payment was charged but had bought nothing. `refundDoubles` sends it, the backend
    // accepts it as order 2, and so the customer hears of a confirmed purchase and not of a
    // refund.
    expect(world.orders).toHaveLength(2);
    expect(alerts).toEqual(['Your payment of RM 12.50 for Warung Mak Timah is confirmed.']);
  });

  test('is not bought again by an earlier payment once the wallet has paid for it', async () => {
    request.mockRejectedValueOnce(lost);
    await buyOffer('online_payment');
    const [paid] = await kept();
    loseAnswer();
    await buyOffer('wallet');
    request.mockClear();
    // Order 1 has no key, so it is the wallet's. Finishing the card's payment reports it as bought
    // without sending pi_1.
    expect(await finish(offer, paid)).toMatchObject({ end: 'bought', id: 1 });
    expect(request).not.toHaveBeenCalled();
    // Sending it now brings the money back.
    expect(await kept()).toMatchObject([paid]);
  });

  test.each([
    ['is marked once the bank has made it', false],
    ['is not taken for what the bank was paid for when the wallet has bought it', true],
  ])('%s', async (_what, isBoughtElsewhere) => {
    const ending = await buyOffer('fpx');
    if (ending.end !== 'atBank') throw new Error(ending.end);
    noteAtBank(ending, offer);
    await bankPurchases.get('81')?.send();
    // Order 1 exists either way. Only its maker differs, and `settle` may claim it for the bank
    // just when the wallet has not bought it.
    if (isBoughtElsewhere) await buyOffer('wallet');
    else world.orders.push({ id: 1, key: null });
    expect(await bankPurchases.get('81')?.settle(true)).toBe(!isBoughtElsewhere);
    expect(onBought).toHaveBeenCalledTimes(isBoughtElsewhere ? 0 : 1);
  });
});
