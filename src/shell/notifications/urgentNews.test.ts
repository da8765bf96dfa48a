import { waitFor } from '@testing-library/react';
import { api } from '@/core/api/client';
import { setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { receiveNotification, targetOf } from './handleNotification';
import { tellOfVisit } from './urgentNews';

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
