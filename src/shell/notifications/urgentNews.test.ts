/*
 * Checks when bad news raises an alert and when it stays silent, for visits, orders, parcels,
 * shopping orders and refunds. Spies on `api` supply the records, and `tell` listens for the
 * alerts in place of a dialog. News that was confirmed is not told again, so the storage is
 * emptied before each test. User 7 is signed in each time, because news for somebody else is
 * dropped.
 */
import { waitFor } from '@testing-library/react';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { hook } from '@/core/platform/sandboxHook';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { removedDishesAlert } from '@/features/tracking/removedDishesAlert';
import type { WalletTransaction } from '@/features/wallet/walletApi';
import { receiveNotification, targetOf } from './handleNotification';
import { tellOfLosses, tellOfRefunds, tellOfVisit } from './urgentNews';

const signIn = (id: number) => store.dispatch(setUser({ id, name: '', email: '' }));

const tell = jest.fn();
// Subscribed once for the whole file. `mockClear` forgets the calls but leaves the listener in
// place.
alertEmitter.on('showAlert', tell);
beforeEach(() => {
  localStorage.clear();
  tell.mockClear();
  signIn(7);
});

const DAY_MS = 24 * 60 * 60_000;
/**
 * Relative to now, because the code measures the age of news against the current time.
 */
const ago = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();

/**
 * The fixed date does no harm here: `tellOfVisit` does not look at the age of a booking, unlike
 * the search for lost messages.
 */
const booking = { id: 5, status: 'rejected', bookingTime: '2026-12-21T11:30:00Z' };

// Tapping a rejection confirms the same topic that `tellOfVisit` would tell. Tapping an acceptance
// confirms nothing, even for the same booking.
test.each<[string, () => unknown, number]>([
  ['is told', () => {}, 1],
  ['is not told to who has signed in meanwhile', () => signIn(8), 0],
  [
    'is not told when its notification was tapped',
    () => targetOf({ type: 'booking_rejected', bookingId: '5' }),
    0,
  ],
  [
    'is told when another notification was tapped',
    () => targetOf({ type: 'booking_accepted', bookingId: '5' }),
    1,
  ],
])('a rejected visit %s', async (_what, happens, count) => {
  jest.spyOn(api, 'get').mockResolvedValue({ data: { data: booking } });
  // Not awaited yet, so that `happens` runs while the booking is still loading. Confirmation and
  // user are checked after the answer.
  const isTold = tellOfVisit(7, 5);
  await happens();
  await isTold;
  expect(tell).toHaveBeenCalledTimes(count);
});

test('news whose request fails is told once the phone is online again', async () => {
  jest.useFakeTimers();
  // A mounted client hears that the network is back and continues the requests it has paused.
  queryClient.mount();
  const setOnline = (isOnline: boolean) =>
    hook.setNetwork({ isConnected: isOnline, isInternetReachable: isOnline });
  const request = jest.spyOn(api, 'get').mockResolvedValue({ data: { data: booking } });
  // Fails the first request only; the resolved value above answers the next one.
  request.mockRejectedValueOnce(new Error('Network Error'));
  setOnline(false);
  tellOfVisit(7, 5);
  // With `offlineFirst` the first request goes out even without a network. Its repetition is held
  // back until the phone is online, so a minute passes in silence.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(tell).not.toHaveBeenCalled();
  setOnline(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(tell).toHaveBeenCalledTimes(1);
  queryClient.unmount();
  // A later test waits on a real `setTimeout`, which would never fire on the fake clock.
  jest.useRealTimers();
});

// The days are the age of the newest log entry. At 0 it lies within the one day that counts as
// new, at 2 it does not. "stored" is not urgent, however new it is.
test.each([
  ['payment_pending', 0, 'You can now proceed'],
  ['payment_pending', 2, undefined],
  ['cancelled', 0, 'Power bank.'],
  ['cancelled', 2, undefined],
  ['stored', 0, undefined],
])('of lost messages about shopping, "%s" %d days ago tells %j', async (status, days, text) => {
  const parcel = { id: 5, status, cancelReason: 'Power bank.' };
  const timeLogs = [
    { status: 'pending', dateAdded: ago(20) },
    { status, dateAdded: ago(days) },
  ];
  // Only the "on-going" list holds the parcel. If "history" had it too, it would be told twice,
  // since nothing confirms it in between.
  const records = (body: unknown) => ((body as { status?: string }).status === 'on-going' ? [parcel] : []);
  jest
    .spyOn(api, 'post')
    .mockImplementation(async (_url, body) => ({ data: { data: { records: records(body) } } }));
  jest.spyOn(api, 'get').mockResolvedValue({ data: { data: { parcel, timeLogs } } });
  await tellOfLosses(7);
  expect(tell.mock.calls.map(([{ message }]) => message)).toEqual(
    text ? [expect.stringContaining(text)] : [],
  );
});

// The parcel is called TRK1 in both the data and the record: a tap confirms by `orderId`, while
// the alert is built from the record's `trackingNumber`.
test.each([
  [{ type: 'order_update', orderId: '5', status: 'cancelled' }, { status: 'cancelled' }, 'your order 5 has'],
  [
    { type: 'parcel_status_update', orderId: 'TRK1', parcelId: '5', status: 'parcel_cancelled' },
    { parcel: { status: 'cancelled', trackingNumber: 'TRK1' } },
    'your order TRK1 has',
  ],
  [
    { type: 'ruvo_tandle_status_update', parcelId: '5', status: 'cancelled' },
    { parcel: { id: 5, status: 'cancelled', cancelReason: 'Power bank.' } },
    'Rejected: Power bank.',
  ],
])(
  'the notification %j is told while the app is open, but not after it was tapped',
  async (data, record, text) => {
    jest.spyOn(api, 'get').mockResolvedValue({ data: { data: record } });
    receiveNotification({ data });
    await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
    expect(tell.mock.lastCall[0].message).toContain(text);
    // Stands for the tap. Nobody has pressed OK on the alert, so this alone confirms the news.
    await targetOf(data);
    receiveNotification({ data });
    // `receiveNotification` returns before its work is done, and silence gives nothing to wait
    // for. One turn of the timers lets the mocked answers settle.
    await new Promise((resolve) => setTimeout(resolve));
    expect(tell).toHaveBeenCalledTimes(1);
  },
);

test('"You can pay" closes once it was paid elsewhere', async () => {
  const close = jest.fn();
  const end = alertEmitter.on('closeAlert', close);
  const receive = (status: string) => {
    // The record must change along with the notification, because the status that was read
    // decides, not the one in the message.
    jest.spyOn(api, 'get').mockResolvedValue({ data: { data: { parcel: { id: 5, status } } } });
    receiveNotification({ data: { type: 'ruvo_tandle_status_update', parcelId: '5', status } });
  };
  receive('payment_pending');
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
  expect(close).not.toHaveBeenCalled();
  receive('payment_proceed');
  // The topic to close must be that of the alert shown before, "shopping order 5 payment_pending".
  // The new status raises no alert, so the last call is still that one.
  await waitFor(() => expect(close).toHaveBeenCalledWith(tell.mock.lastCall[0].topic));
  end();
});

describe('a refund', () => {
  // Six days old, so inside the week in which refunds are told; the rows with 8 days fall outside.
  const credit = { id: 1, dateAdded: ago(6), type: 'credit', amount: 10.5 } as const;
  const bill = { ...credit, errorMessage: 'online_payment_billing_cancelled_refund' };
  const dish = { ...credit, orderId: 90, restaurantName: 'Satay House' };
  const order = { status: 'delivered', totalPayable: 20, deletedMenuData: [{}] };
  // The message names the amount with its fee: 10 + 0.5 gives RM 10.50.
  const bought = { id: 3, name: 'Sun Mobile', phoneNumber: '0123456789', amount: 10, convenienceFee: 0.5 };
  const refunded = { ...bought, status: 'REFUNDED', dateAdded: ago(6) };
  // Presses OK on an earlier alert about this order. Having read of a total of 20 silences the
  // news of 20, but having read of 26 does not, because the total has changed since.
  const read = (total: number) => () => removedDishesAlert(90, total).onOk?.();

  test.each<[string, WalletTransaction, object, () => void, string | undefined]>([
    ['of a bill is told', bill, refunded, () => {}, 'your payment of RM 10.50 for Sun Mobile (0123456789)'],
    ['is not told of another bill', bill, { ...refunded, status: 'SUCCESS' }, () => {}, undefined],
    ['is not told of an earlier bill', bill, { ...refunded, dateAdded: ago(8) }, () => {}, undefined],
    ['is not told after a week', { ...bill, dateAdded: ago(8) }, refunded, () => {}, undefined],
    ['of a top-up is none', credit, refunded, () => {}, undefined],
    ['of a dish is told', dish, order, () => {}, 'Your amount is now RM 20.00, and the difference'],
    [
      'of a dish is not told of a cancelled order',
      dish,
      { ...order, status: 'cancelled' },
      () => {},
      undefined,
    ],
    ['for a late delivery is not told', dish, { ...order, deletedMenuData: [] }, () => {}, undefined],
    ['of a dish is not told when its message was read', dish, order, read(20), undefined],
    ['of a second dish is told', dish, order, read(26), 'Your amount is now RM 20.00'],
  ])('%s', async (_what, movement, record, happens, text) => {
    jest.spyOn(api, 'get').mockResolvedValue({ data: { data: record } });
    // The same record answers single reads and lists alike, so each row needs just one.
    jest.spyOn(api, 'post').mockResolvedValue({ data: { data: { records: [record] } } });
    happens();
    await tellOfRefunds(7, [movement]);
    expect(tell.mock.calls).toEqual(
      text ? [[expect.objectContaining({ message: expect.stringContaining(text) })]] : [],
    );
    // What is known stays known after a restart.
    tell.mock.lastCall?.[0].onOk();
    // Has to follow the press on OK, which takes the alert from the last call. The confirmation
    // itself remains, so the second run must stay silent.
    tell.mockClear();
    await tellOfRefunds(7, [movement]);
    expect(tell).not.toHaveBeenCalled();
  });
});
