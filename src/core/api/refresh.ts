import type { QueryKey } from '@tanstack/react-query';
import { store } from '@/core/store/store';
import { cacheKeys } from './cacheKeys';
import { queryClient } from './queryClient';
import { refreshUser } from './refreshUser';

// Marks what a change has made outdated. What is on screen loads at once, the rest when it is opened.

/** For a change that the cache shows already: only replies that are still on their way may lack it. */
export function refreshLoading(queryKey: QueryKey): void {
  queryClient.invalidateQueries({ queryKey, fetchStatus: 'fetching' });
}

/** Records in which the customer waits for news. */
const followed: QueryKey[] = [
  cacheKeys.orderDetails(),
  cacheKeys.parcelDetails(),
  cacheKeys.parcelTrackingDetails(),
  cacheKeys.allBookingDetails,
  cacheKeys.ruvoTandleOrderDetails(),
  cacheKeys.chat(),
  cacheKeys.chatInfo(),
  cacheKeys.serviceChat(),
];

/** Reloads the orders and chats on screen. Others load when they are opened. */
export function refreshFollowed(): void {
  for (const queryKey of followed) queryClient.invalidateQueries({ queryKey, type: 'active' });
}

/**
 * Everything of the customer that messages keep up to date, or another phone may have changed. Call it when messages may
 * have been lost.
 */
export function refreshCustomer(userId: number): void {
  refreshFollowed();
  refreshWallet(userId);
  refreshRewards(userId);
  refreshBills(userId);
  refreshParcelLists(userId);
  const lists = [
    cacheKeys.cart(userId),
    cacheKeys.bookedServices(userId),
    cacheKeys.ruvoTandleOrders(),
    cacheKeys.serviceConversations,
    cacheKeys.unreadConversationsCount,
    cacheKeys.addresses,
  ];
  for (const queryKey of lists) queryClient.invalidateQueries({ queryKey });
}

/** Call it after every change of the balance. Reloads the balance even when no screen shows it. */
export function refreshWallet(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.wallet(userId), refetchType: 'all' });
  queryClient.invalidateQueries({ queryKey: cacheKeys.logs(userId) });
}

export function refreshRewards(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.rewardHistory(userId) });
}

/** Call it after every purchase of a bill or top-up. */
export function refreshBills(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.billingAndTopupHistory(userId) });
}

/**
 * Call it after every change of a cart. The counters come from the backend too, so change those of the store before.
 * Without a restaurant it reaches all carts.
 */
export function refreshCarts(restaurantId?: number): void {
  const userId = store.getState().auth.user?.id;
  if (userId !== undefined) {
    queryClient.invalidateQueries({ queryKey: cacheKeys.myOrders(userId, 'active_with_parcel') });
    queryClient.invalidateQueries({ queryKey: cacheKeys.cart(userId) });
    refreshUser(userId);
  }
  if (restaurantId === undefined) queryClient.invalidateQueries({ queryKey: cacheKeys.localOrders });
  else refreshCartSummary(restaurantId);
}

/** Only what the restaurant's page tells about the cart. */
export function refreshCartSummary(restaurantId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(restaurantId) });
}

/**
 * Call it after every change of an order: it may move from one list to another. The counters come from the backend
 * too, so change those of the store before.
 */
export function refreshOrderLists(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.myOrders(userId) });
  refreshUser(userId);
}

export function refreshOrder(orderId: number, userId: number): void {
  refreshOrderLists(userId);
  queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(orderId) });
  refreshPartner();
}

/** The rider of an open chat may be another one with each step. */
function refreshPartner(): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.chatInfo() });
}

/** Call it when a restaurant has opened or closed. Its orders, and so the carts, hold that too. */
export function refreshRestaurant(restaurantId: number, userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.restDetails(userId, restaurantId) });
  const isThere = (order: unknown) =>
    (order as { restaurantInfo?: { id: number } } | null)?.restaurantInfo?.id === restaurantId;
  queryClient.invalidateQueries({
    queryKey: cacheKeys.orderDetails(),
    // An order that is still loading may be there too.
    predicate: ({ state }) => state.data === undefined || isThere(state.data),
  });
}

/** Parcels also stand among the orders. */
export function refreshParcelLists(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.expressOrders(userId) });
  refreshOrderLists(userId);
}

/** Messages name a parcel, but not the tracking number by which it is followed. */
export function refreshParcel(parcelId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.parcelDetails(parcelId) });
  queryClient.invalidateQueries({ queryKey: cacheKeys.parcelTrackingDetails() });
  refreshPartner();
}

export function refreshBooking(bookingId: number, userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.bookingDetails(bookingId) });
  queryClient.invalidateQueries({ queryKey: cacheKeys.bookedServices(userId) });
}

/** Call it when a visit was booked, or may have been. */
export function refreshPendingBookings(userId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.bookedServices(userId, 'pending') });
}

export function refreshOngoingShoppingOrders(): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.ruvoTandleOrders('on-going') });
}

export function refreshShoppingOrder(orderId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.ruvoTandleOrders() });
  queryClient.invalidateQueries({ queryKey: cacheKeys.ruvoTandleOrderDetails(orderId) });
}

export function refreshOrderChat(orderId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.chat(orderId) });
}

export function refreshServiceChat(userId: number, providerId: number): void {
  queryClient.invalidateQueries({ queryKey: cacheKeys.serviceChat(userId, providerId) });
}
