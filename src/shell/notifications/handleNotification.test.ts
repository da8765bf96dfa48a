/*
 * Checks which screen a notification leads to: first where its data alone decides, then for orders
 * whose current status is requested, and last for two taps in a row. The tables call `targetOf`
 * directly, while the last test goes through `handleNotification` to see what reaches the mocked
 * `navigate`. A fake clock runs through the two seconds that an order may take to answer.
 */
import { api } from '@/core/api/client';
import { Refusal } from '@/core/api/Refusal';
import { navigate } from '../navigation/navigationRef';
import { handleNotification, targetOf } from './handleNotification';

jest.mock('../navigation/navigationRef');

const chat = { type: 'new_message', senderId: '31' };
const restaurant = { openingTime: null, isOpen: null, id: 42, headerImage: undefined };
const inServices = (screen: string, params: object) => ({
  name: 'ServicesStack',
  params: { screen, params },
});

// Ids arrive as text and leave as numbers. An empty `parcelId` gives way to `orderId`, here 8, but
// the text "0" is not empty: it is parsed to 0 and opens nothing.
test.each([
  [
    { ...chat, orderType: 'provider' },
    inServices('ServiceChat', { receiverId: 31, receiverType: 'provider', receiverName: 'Provider' }),
  ],
  [
    { ...chat, orderType: 'parcel', orderId: '900', parcelId: '12', trackingNumber: 'TRK1' },
    { name: 'OrderChat', params: { orderId: 900, parcelId: 12, isParcel: true, trackingNumber: 'TRK1' } },
  ],
  [
    { type: 'specific_restaurant', restaurantId: '42' },
    { name: 'RestaurantDetails', params: restaurant },
  ],
  [
    { type: 'parcel_status_update', status: 'picked_up', orderId: 'TRK1', parcelId: '12' },
    { name: 'LiveTracking', params: { id: 'TRK1' } },
  ],
  [
    { type: 'parcel_status_update', status: 'parcel_delivered', orderId: 'TRK1', parcelId: '12' },
    { name: 'OnDemandParcelDetails', params: { id: 12 } },
  ],
  [
    { type: 'parcel_status_update', status: 'parcel_failed_delivery', orderId: 'TRK1', parcelId: '12' },
    { name: 'OnDemandParcelDetails', params: { id: 12 } },
  ],
  [{ type: 'booking_accepted', bookingId: '5' }, inServices('BookingDetails', { item: { id: 5 } })],
  [{ type: 'booking_accepted' }, null],
  [
    { type: 'ruvo_tandle_status_update', parcelId: '', orderId: '8' },
    { name: 'RuvoTandleOrderDetails', params: { id: 8 } },
  ],
  [{ type: 'ruvo_tandle_status_update', parcelId: '0' }, null],
  [{ type: 'order_update', orderId: '0' }, null],
  [{ type: 'gift' }, null],
])('%j opens %j', async (data, target) => {
  // `toEqual` passes over properties that are `undefined`, so the provider chat need not list
  // `receiverProfile`.
  expect(await targetOf(data as Record<string, string>)).toEqual(target);
});

// The server's status wins if it comes in time: "delivered" beats the notification's "accepted". A
// missing or refused order opens nothing. After 7 seconds the reply is too late, so at 2 seconds
// the notification's own status chooses the screen.
test.each([
  ['delivered', 'accepted', 'OrderDetails'],
  ['rider_picked', 'delivered', 'TrackOrder'],
  [null, 'accepted', undefined],
  ['no reply', 'accepted', 'TrackOrder'],
  ['no reply', 'cancelled', undefined],
  ['refused', 'accepted', undefined],
  ['late', 'accepted', 'TrackOrder'],
  ['late', 'cancelled', 'OrderDetails'],
])('an order that is now %s, by the notification %s, opens %s', async (now, status, name) => {
  // Must come before `targetOf`, which sets its timer at once.
  jest.useFakeTimers();
  jest.spyOn(api, 'get').mockImplementation(async () => {
    if (now === 'no reply') throw new Error('offline');
    if (now === 'refused') throw new Refusal({ status: 'ERROR', data: null });
    if (now === 'late') await new Promise((reply) => setTimeout(reply, 7000));
    return { data: { data: now && { status: now } } };
  });
  // Awaiting here would hang the late rows, as the clock has not been moved yet.
  const target = targetOf({ type: 'order_update', orderId: '77', status });
  await jest.advanceTimersByTimeAsync(2000);
  expect((await target)?.name).toBe(name);
});

test('of two notifications tapped in a row only the later one opens its screen', async () => {
  jest.useFakeTimers();
  // This request never settles, so the first tap gets its target from the timer, after the second
  // tap.
  jest.spyOn(api, 'get').mockReturnValue(new Promise(() => {}));
  const first = handleNotification({ data: { type: 'order_update', orderId: '77', status: 'accepted' } });
  await handleNotification({ data: { type: 'booking_accepted', bookingId: '5' } });
  await jest.advanceTimersByTimeAsync(2000);
  await first;
  expect(jest.mocked(navigate).mock.calls).toEqual([[inServices('BookingDetails', { item: { id: 5 } })]]);
});
