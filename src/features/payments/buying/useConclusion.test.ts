/*
 * Runs the hook's `conclude` on ready-made endings and checks what the customer gets to see. No
 * payment is made: each case joins a kept purchase, a press and an ending, and then reads the
 * alerts sent through `alertEmitter` or the toast in `currentToast`. Both are shared by the whole
 * module, so a test has to stop listening and hide its toast before the next one starts.
 */
import { act, renderHook } from '@testing-library/react';
import { Refusal } from '@/core/api/Refusal';
import { hook } from '@/core/platform/sandboxHook';
import { alertEmitter } from '@/core/utils/emitters';
import { currentToast, hideToast } from '@/core/utils/showToast';
import type { KeptPurchase, Subject } from '../earlier/keptPurchases';
import type { BoughtEnding, CheckoutPress, Ending } from './types';
import { useConclusion } from './useConclusion';

// With `whenInFront` going on at once, only `press.isInFront` decides whether a case counts as in
// front.
jest.mock('@/core/utils/routes', () => ({
  useOpenInsteadOf: () => jest.fn(),
  useWhenInFront: () => (goOn: () => void) => goOn(),
}));

type Visit = { body: { hour: number } };

const NOON = Date.UTC(2027, 0, 2, 12);
/**
 * `isUnique` rules out that the customer wants one more, so the fixed `startedAt` below gives the
 * same result whatever the real clock says.
 */
const subject: Subject = { id: 'offer', words: 'Aircon', isUnique: true, method: 'wallet' };
const kept: KeptPurchase<Visit> = {
  id: 1,
  kind: 'booking',
  startedAt: NOON,
  subject,
  amount: 80,
  purchase: { body: { hour: 15 } },
  proof: { key: 'pi_1', isReported: true },
};
const press: CheckoutPress<Visit> = {
  sale: {
    kind: 'booking',
    request: jest.fn(),
    search: { list: async () => [] },
    // Hour 15 lies three hours after `startedAt`, so the visit is in time; the row with hour 11
    // lies one hour before it and is late.
    timeOf: ({ body }) => Date.UTC(2027, 0, 2, body.hour),
  },
  labels: { applePay: '', bank: '' },
  subject,
  user: { id: 7, email: '', name: 'Aina' },
  isInFront: () => true,
};

const texts = { preparation: '', payment: '', purchase: 'Not booked' };
/**
 * Without a `tell` of its own the hook falls back to `showError`, which is how errors reach
 * `currentToast`.
 */
const conclusion = () => renderHook(() => useConclusion<Visit>({ texts, leave: jest.fn() })).result.current;

const refusal = new Refusal({ status: 'ERROR', message: 'Too late.', data: null });
/**
 * A null key makes the texts speak of an order instead of a payment. It also keeps an unanswered
 * ending from asking `askAboutPaid`, so that a toast tells of it.
 */
const byWallet: KeptPurchase['proof'] = { key: null, boughtBefore: [], sentAt: NOON };
const other = { ...press, subject: { ...subject, id: 'another' } };
const payment = 'Your payment of RM 80.00 for Aircon is confirmed.';
const order = 'Your order for Aircon is confirmed.';
const notThisPage = 'What this page shows is not paid yet.';

test.each<[string, Partial<KeptPurchase<Visit>>, Partial<BoughtEnding<Visit>>, typeof press, string[]]>([
  ['as it was pressed', {}, {}, press, []],
  ['before something else was pressed', {}, {}, other, [`${payment} ${notThisPage}`]],
  ['perhaps in another way', { proof: byWallet }, {}, other, [`${order} ${notThisPage}`]],
  ['before, so that the money is back', {}, { refund: 'Refunded.' }, press, [`${order} Refunded.`]],
  [
    'by another method than is chosen now',
    {},
    {},
    { ...press, subject: { ...subject, method: 'COD' } },
    [`${payment} Your last changes came too late for it. Please check its details.`],
  ],
  [
    'after its time, because the payment sheet stayed open',
    { purchase: { body: { hour: 11 } } },
    {},
    press,
    [`${payment} The time for it has passed. You can cancel it in your bookings.`],
  ],
  [
    'and refused by the provider since',
    {},
    { isOver: true },
    press,
    [
      'Your payment of RM 80.00 for Aircon was confirmed, and it has ended since. Your bookings and your wallet show more.',
    ],
  ],
])('a purchase that was made %s', async (_how, fields, news, pressed, expected) => {
  const alerts: string[] = [];
  const end = alertEmitter.on('showAlert', ({ message }) => alerts.push(message));
  const ending = { end: 'bought' as const, kept: { ...kept, ...fields }, id: 5, ...news };
  // `conclude` does not wait for the alert of a bought purchase, so nobody has to press OK here.
  await conclusion().conclude(pressed, ending, jest.fn());
  expect(alerts).toEqual(expected);
  end();
});

test.each<[string, Ending<Visit>]>([
  ['a refusal', { end: 'refused', kept, failure: refusal }],
  ['a refund', { end: 'refunded', kept, message: 'Your money is back.' }],
  ['a lost answer', { end: 'unanswered', kept: { ...kept, proof: byWallet }, failure: new Error('Lost') }],
  ['a failure before the payment', { end: 'failed', step: 'preparation', failure: refusal }],
])('%s names its purchase over another page, and only there', async (_what, ending) => {
  jest.useFakeTimers();
  const titles: (string | undefined)[] = [];
  const end = alertEmitter.on('showAlert', ({ title, onOk }) => {
    titles.push(title);
    onOk?.();
  });
  for (const isInFront of [true, false]) {
    await conclusion().conclude({ ...press, isInFront: () => isInFront }, ending, jest.fn());
    await act(() => jest.advanceTimersByTimeAsync(100));
    // A refund is told by an alert, whose title the listener has noted already. Reading the toast
    // too would add a second entry for each round.
    if (ending.end !== 'refunded') titles.push(currentToast.get()?.text1);
  }
  // In front, the title may also be undefined, which the negated matcher accepts.
  expect(titles).toEqual([expect.not.stringContaining('Aircon'), 'Aircon']);
  end();
  hideToast();
  jest.useRealTimers();
});

test('a refusal is told when the customer is back from a call', async () => {
  jest.useFakeTimers();
  hook.setAppState('background');
  // Not awaited yet, because it cannot resolve until the app is active again.
  const told = conclusion().conclude(press, { end: 'refused', kept, failure: refusal }, jest.fn());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(currentToast.get()).toBeNull();
  hook.setAppState('active');
  await told;
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(currentToast.get()?.text2).toBe('Too late.');
  jest.useRealTimers();
});
