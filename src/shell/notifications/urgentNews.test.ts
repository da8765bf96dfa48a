import { waitFor } from '@testing-library/react';
import { api } from '@/core/api/client';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { whenPaymentTells } from '@/features/payments/whenPaymentTells';
import { removedDishesAlert } from '@/features/tracking/removedDishesAlert';
import type { WalletTransaction } from '@/features/wallet/walletApi';
import { receiveNotification, targetOf } from './handleNotification';
import { tellOfRefunds, tellOfVisit } from './urgentNews';

jest.mock('@/features/payments/whenPaymentTells');

const signIn = (id: number) => store.dispatch(setUser({ id, name: '', email: '' }));

const tell = jest.fn();
alertEmitter.on('showAlert', tell);
beforeEach(() => {
  localStorage.clear();
  tell.mockClear();
  signIn(7);
});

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
  const booking = { id: 5, status: 'rejected', bookingTime: '2026-12-21T11:30:00Z' };
  jest.spyOn(api, 'get').mockResolvedValue({ data: { data: booking } });
  const isTold = tellOfVisit(7, 5);
  await happens();
  await isTold;
  expect(tell).toHaveBeenCalledTimes(count);
});

test.each([
  [{ type: 'order_update', orderId: '5', status: 'cancelled' }, { status: 'cancelled' }, 'your order 5 has'],
  [
    { type: 'parcel_status_update', orderId: 'TRK1', parcelId: '5', status: 'parcel_cancelled' },
    { parcel: { status: 'cancelled', trackingNumber: 'TRK1' } },
    'your order TRK1 has',
  ],
])(
  'the notification %j is told while the app is open, but not after it was tapped',
  async (data, record, text) => {
    jest.spyOn(api, 'get').mockResolvedValue({ data: { data: record } });
    receiveNotification({ data });
    await waitFor(() => expect(tell).toHaveBeenCalledTimes(1));
    expect(tell.mock.lastCall[0].message).toContain(text);
    await targetOf(data);
    receiveNotification({ data });
    await new Promise((resolve) => setTimeout(resolve));
    expect(tell).toHaveBeenCalledTimes(1);
  },
);

describe('a refund', () => {
  const DAY_MS = 24 * 60 * 60_000;
  const ago = (days: number) => new Date(Date.now() - days * DAY_MS).toISOString();
  const credit = { id: 1, dateAdded: ago(6), type: 'credit', amount: 10.5 } as const;
  const bill = { ...credit, errorMessage: 'online_payment_billing_cancelled_refund' };
  const dish = { ...credit, orderId: 90, restaurantName: 'Satay House' };
  const order = { status: 'delivered', totalPayable: 20, deletedMenuData: [{}] };
  const refuseAtOnce = () => jest.mocked(whenPaymentTells).mockResolvedValue('already');
  const read = (total: number) => () => removedDishesAlert(90, total).onOk?.();

  test.each<[string, WalletTransaction, object, () => void, string | undefined]>([
    ['of a bill is told', bill, {}, () => {}, 'a bill or top-up could not be paid. RM 10.50'],
    ['of a bill that was refused at once is not', bill, {}, refuseAtOnce, undefined],
    ['is not told after a week', { ...bill, dateAdded: ago(8) }, {}, () => {}, undefined],
    ['of a top-up is none', credit, {}, () => {}, undefined],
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
    jest.mocked(whenPaymentTells).mockResolvedValue('never');
    happens();
    await tellOfRefunds(7, [movement]);
    expect(tell.mock.calls).toEqual(
      text ? [[expect.objectContaining({ message: expect.stringContaining(text) })]] : [],
    );
    // What is known stays known after a restart.
    tell.mock.lastCall?.[0].onOk();
    jest.mocked(whenPaymentTells).mockResolvedValue('never');
    tell.mockClear();
    await tellOfRefunds(7, [movement]);
    expect(tell).not.toHaveBeenCalled();
  });
});
