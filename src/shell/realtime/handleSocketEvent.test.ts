import { logException } from '@/core/api/logException';
import { queryClient } from '@/core/api/queryClient';
import { refreshUser } from '@/core/api/refreshUser';
import { setUser } from '@/core/store/authSlice';
import { clearActiveChatOrderId, setActiveChatOrderId } from '@/core/store/chatSlice';
import { rootReducer } from '@/core/store/rootReducer';
import { store } from '@/core/store/store';
import { currentToast, hideToast } from '@/core/utils/showToast';
import type { EventContext } from './events';
import { handleSocketEvent, type SocketEvent } from './handleSocketEvent';

jest.mock('@/core/api/logException');
jest.mock('@/core/api/refreshUser');

const OWN = 7;
const start = rootReducer(undefined, { type: 'start' });
type Action = Parameters<typeof rootReducer>[1];

/** Handles a message and returns its effects as short lines. */
function effectsOf(message: SocketEvent, before: Action[] = []) {
  const effects: string[] = [];
  const note = (what: string) => (value?: unknown) => {
    effects.push(value === undefined ? what : `${what} ${JSON.stringify(value)}`);
  };
  jest.spyOn(queryClient, 'invalidateQueries').mockImplementation(async (filters) => {
    const which = filters?.fetchStatus ? 'refresh if loading' : 'refresh';
    effects.push(`${which} ${filters?.queryKey?.join(' ')}`);
  });
  jest.mocked(refreshUser).mockImplementation(async () => note('refresh user')());
  const dispatch = (action: { type: string; payload?: unknown }) => note(action.type)(action.payload);
  handleSocketEvent(message, {
    ownId: OWN,
    state: before.reduce(rootReducer, start),
    dispatch: dispatch as EventContext['dispatch'],
    showAlert: ({ type, message: text }) => effects.push(`alert ${type}: ${text.slice(0, 40)}`),
    showToast: (type, _heading, text) => effects.push(`toast ${type}: ${text}`),
    showSnackbar: ({ children }) => effects.push(`snackbar ${children}`),
    hideSnackbar: note('hide snackbar'),
    resetTo: note('reset to'),
    navigate: ({ name, params }) => effects.push(`open ${name} ${JSON.stringify(params)}`),
    openRating: note('open rating'),
    closeTracking: note('close tracking'),
  });
  return effects;
}

beforeEach(() => queryClient.clear());

const noteEnd = ['auth/decrementBasketCount', 'auth/decrementOnGoingOrdersCount'];
const refreshLists = ['refresh myOrders 7', 'refresh user'];
const refreshOrder = [...refreshLists, 'refresh orderDetails 90', 'refresh chatInfo'];
const refreshParcel = ['refresh parcelDetails 12', 'refresh parcelTrackingDetails', 'refresh chatInfo'];

test.each<[string, Record<string, unknown>, string[]]>([
  ['USER_BLOCKED', { user_id: 8, is_blocked: 1 }, []],
  ['USER_BLOCKED', { user_id: '7', is_blocked: 1 }, []],
  ['USER_BLOCKED', { user_id: 7, is_blocked: 0 }, ['reset to "Main"']],
  [
    'USER_BLOCKED',
    { user_id: 7, is_blocked: 1, blockedReason: 'fraud' },
    ['auth/setBlockedReason "fraud"', 'reset to "Block"'],
  ],
  [
    'ON_WALLET_UPDATE',
    { userId: 7, walletBalance: 5 },
    ['refresh wallet 7', 'refresh logs 7', 'auth/updateWalletBalance {"walletBalance":5}'],
  ],
  [
    'ORDER_SHOW_CANCEL_BUTTON',
    { userId: 7, orderId: 90 },
    ['alert info: You now have the option to cancel your o', 'refresh if loading orderDetails 90'],
  ],
  [
    'AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY',
    { userId: 7, order_id: 90, message: 'Too late' },
    ['alert info: Too late', ...noteEnd, ...refreshOrder],
  ],
  [
    'ORDER_UPDATE',
    { order_id: 90, status: 'rider_picked' },
    [...refreshOrder, 'toast success: Your order 90 has been Rider Picked'],
  ],
  ['ORDER_UPDATE', { order_id: 90, status: 'rider_accepted' }, refreshOrder],
  ['ORDER_UPDATE', { order_id: 90, status: 'something_new' }, refreshOrder],
  [
    'ORDER_UPDATE',
    { order_id: 90, status: 'delivered' },
    [...noteEnd, ...refreshOrder, 'toast success: Your order 90 has been Delivered', 'open rating 90'],
  ],
  [
    'ORDER_UPDATE',
    { order_id: 90, status: 'cancelled', cancel_reason: 'rain' },
    [
      ...noteEnd,
      ...refreshOrder,
      'hide snackbar "food/90"',
      'alert error: We’re sorry, but your order 90 has been ',
    ],
  ],
  [
    'ORDER_UPDATE',
    { order_id: '90', status: 'reminder_self_pickup_user' },
    [...refreshOrder, 'alert error: Your order 90 is now ready for pickup. P'],
  ],
  ['ORDER_PAYMENT_SUCCESS', { payment_order_type: 'wallet' }, ['refresh wallet 7', 'refresh logs 7']],
  ['ORDER_PAYMENT_SUCCESS', { payment_order_type: 'provider' }, []],
  [
    'ORDER_PAYMENT_SUCCESS',
    { payment_order_type: 'order', restaurant_id: 42, orderId: '90' },
    [
      'checkout/clearCheckout [false,90]',
      'auth/incrementOnGoingOrdersCount',
      'refresh localOrderExist 42',
      ...refreshLists,
      'refresh cart 7',
    ],
  ],
  [
    'PARCEL_STATUS_UPDATE',
    { parcel_id: '12', order_id: 91, status: 'delivered' },
    [...refreshParcel, 'refresh expressOrders 7', ...refreshLists],
  ],
  ['PROVIDER_AVAILABILITY_UPDATE', { providerId: 31 }, []],
  [
    'NEW_MESSAGE',
    { receiverId: 7, orderType: 'food', orderId: '90' },
    ['refresh chat 90', 'refresh if loading orderDetails 90', 'snackbar New message'],
  ],
  ['MESSAGE_UPDATE', { orderType: 'provider', senderId: 31 }, ['refresh serviceChat 7 31']],
  ['SOMETHING_NEW', {}, []],
  ['toString', {}, []],
])('%s %j', (event_name, fields, effects) => {
  expect(effectsOf({ event_name, ...fields })).toEqual(effects);
});

test('a message that cannot be handled is reported, and the next one arrives', () => {
  queryClient.setQueryData(['expressOrders', OWN, 'on-going'], { pages: [null] });
  const message = { event_name: 'PARCEL_RIDER_ASSIGNED', parcel_id: 12, order_id: 91, status: 'accepted' };
  expect(effectsOf(message)).toEqual(refreshParcel);
  const event = { event: 'PARCEL_RIDER_ASSIGNED' };
  expect(logException).toHaveBeenCalledWith(expect.stringContaining('null'), event);
});

const page = (...records: object[]) => ({ pages: [{ status: 'OK', data: { records } }], pageParams: [1] });

test('messages change the rows that the cache holds, and create none', () => {
  const parcels = ['myOrders', OWN, 'active_with_parcel', null, null];
  queryClient.setQueryData(['orderDetails', 90], { id: 90, showCancelButton: 0, riderInfo: { name: 'Ali' } });
  queryClient.setQueryData(['nearRestaurants', 1], page({ id: 42, isOpen: 1 }, { id: 43, isOpen: 1 }));
  queryClient.setQueryData(
    parcels,
    page({ orderId: 91, typeOfOrder: 'parcel' }, { orderId: 91, status: 'accepted' }),
  );

  effectsOf({ event_name: 'ORDER_SHOW_CANCEL_BUTTON', userId: OWN, orderId: '90' });
  effectsOf({ event_name: 'ORDER_SHOW_CANCEL_BUTTON', userId: OWN, orderId: 99 });
  effectsOf({ event_name: 'NEW_MESSAGE', receiverId: OWN, orderType: 'food', orderId: 90 });
  effectsOf({ event_name: 'RESTAURANT_UPDATE', type: 'RESTAURANT_STATUS', rest_id: 42, value: 0 });
  effectsOf({ event_name: 'PARCEL_RIDER_ASSIGNED', parcel_id: 12, order_id: 91, status: 'picked_up' });

  const order = { showCancelButton: 1, riderInfo: { pendingChatReadCount: 1 } };
  expect(queryClient.getQueryData(['orderDetails', 90])).toMatchObject(order);
  expect(queryClient.getQueryData(['orderDetails', 99])).toBeUndefined();
  expect(queryClient.getQueryData(['nearRestaurants', 1])).toEqual(
    page({ id: 42, isOpen: 0 }, { id: 43, isOpen: 1 }),
  );
  expect(queryClient.getQueryData(parcels)).toMatchObject(
    page({ status: 'picked_up' }, { status: 'accepted' }),
  );
});

test.each([
  [
    { orderType: 'food', orderId: 90 },
    { event_name: 'ORDER_UPDATE', order_id: 90, status: 'delivered' },
  ],
  [
    { orderType: 'parcel', orderId: 91 },
    { event_name: 'PARCEL_STATUS_UPDATE', parcel_id: 12, order_id: 91, status: 'delivered' },
  ],
])('what the rider writes at the end can be read after it: %j', (chat, arrival) => {
  jest.useFakeTimers();
  const notice = 'snackbar New message';
  const open = setActiveChatOrderId(`${chat.orderType}/${chat.orderId}`);
  const message = { event_name: 'NEW_MESSAGE', receiverId: OWN, ...chat };
  const write = () => effectsOf(message, [open]);

  // Nobody has opened the chat yet.
  effectsOf(message);
  jest.advanceTimersByTime(60_000);
  expect(effectsOf(arrival)).toContain(notice);

  write();
  jest.advanceTimersByTime(4000);
  expect(effectsOf(arrival)).toContain(notice);
  jest.advanceTimersByTime(1000);
  expect(effectsOf(arrival)).not.toContain(notice);

  // The chat closes only when the backend has told it the new status.
  store.dispatch(open);
  write();
  const effects = effectsOf(arrival);
  expect(effects).not.toContain(notice);
  store.dispatch(clearActiveChatOrderId());
  expect(effects).toContain(notice);
  jest.useRealTimers();
});

test('the status of an order waits until a toast has been read, and is told to nobody else', () => {
  const status = { event_name: 'ORDER_UPDATE', order_id: 90, status: 'accepted' };
  const told = 'toast success: Your order 90 has been Accepted';
  for (const [reader, count] of [
    [OWN, 1],
    [8, 0],
  ]) {
    store.dispatch(setUser({ id: OWN, email: '', name: 'Aina' }));
    currentToast.set({ type: 'error', text1: 'Error', key: 1 });
    const effects = effectsOf(status);
    expect(effects).not.toContain(told);
    store.dispatch(setUser({ id: reader, email: '', name: '' }));
    hideToast();
    expect(effects.filter((effect) => effect === told)).toHaveLength(count);
  }
});

test('a message of a provider reloads the chat and brings the conversation to the front', () => {
  queryClient.setQueryData(
    ['serviceConversations'],
    page({ providerId: 32 }, { providerId: 31, unreadCount: 2 }),
  );
  const message = {
    event_name: 'NEW_MESSAGE',
    receiverId: OWN,
    orderType: 'provider',
    senderId: 31,
    message: 'Hi',
  };

  const refresh = ['refresh serviceChat 7 31', 'refresh if loading serviceConversations'];
  expect(effectsOf(message)).toEqual([...refresh, 'snackbar New message']);
  expect(effectsOf(message, [setActiveChatOrderId('provider/31')])).toEqual(refresh);
  expect(queryClient.getQueryData(['serviceConversations'])).toMatchObject(
    page({ providerId: 31, unreadCount: 3, message: 'Hi' }, { providerId: 32 }),
  );

  const isNew = effectsOf({ ...message, senderId: 33 }, [setActiveChatOrderId('provider/33')]);
  expect(isNew).toEqual(['refresh serviceChat 7 33', 'refresh serviceConversations']);
});
