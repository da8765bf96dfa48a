import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { refreshCarts, refreshLoading } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { makeQueue } from '@/core/platform/makeQueue';
import {
  decrementBasketCount,
  incrementBasketCount,
  incrementOnGoingOrdersCount,
  setBasketCount,
} from '@/core/store/authSlice';
import { onUserChange } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { withAmount } from './cartLines';
import type { LocalOrder, LocalOrderUpdate, OrderMenuLine } from './types';

export type LocalOrderSummary = { id: number; itemsCount: number; totalPayable: number };

/** The customer's cart at one restaurant. Without data there is none, whatever `status` says. */
export async function checkLocalOrderExist(restaurantId: number) {
  const url = path`/orders/checkLocalOrdeExist/${restaurantId}`;
  return (await get<LocalOrderSummary>(url, { anyStatus: true })).data;
}

/** The customer's cart at one restaurant. Without an `id` there is none. */
export function useGetCheckLocalOrderExistQuery(restaurantId: number) {
  return useQuery({
    queryKey: cacheKeys.localOrderExist(restaurantId),
    queryFn: () => checkLocalOrderExist(restaurantId),
  });
}

const queues = new Map<number, ReturnType<typeof makeQueue>>();
const usedCarts = new Set<number>();
onUserChange(() => {
  // Who has signed out gets no more answers, and the next change would wait for them for ever.
  queues.clear();
  usedCarts.clear();
});

/** Changes hold a whole dish each: an older one that arrives late would take back what a newer one says. */
export function changeInTurn<Result>(orderId: number, change: () => Promise<Result>): Promise<Result> {
  const queue = queues.get(orderId) ?? makeQueue();
  queues.set(orderId, queue);
  return queue(change);
}

/** For a cart that the customer changes on this phone, or tries to order. */
export const noteCartUse = (orderId: number) => usedCarts.add(orderId);

/** Since the app was started. */
export const isCartUsedHere = (orderId: number) => usedCarts.has(orderId);

/** For a page that opens: changes of one that has closed may still be on their way. */
export async function changesHaveEnded(orderId: number): Promise<void> {
  await queues.get(orderId)?.(async () => {});
}

export async function fetchCartItems(orderId: number): Promise<OrderMenuLine[] | null> {
  const { data: lines } = await get<OrderMenuLine[]>(path`/orders/getCartMenuItems/${orderId}`);
  return lines?.map(withAmount) ?? null;
}

/** The lines of a cart. Not kept in the cache, so that no screen starts from an old copy. */
export const cartItemsQuery = (orderId: number) =>
  queryOptions({
    queryKey: cacheKeys.cartItems(orderId),
    queryFn: async () => {
      await changesHaveEnded(orderId);
      return fetchCartItems(orderId);
    },
    gcTime: 0,
  });

export function useCreateLocalOrder<Order extends { restaurantId: number } = LocalOrder>() {
  return useMutation({
    mutationFn: (order: Order) => post<{ id: number }>('/orders/add', order),
    onSuccess: (_, { restaurantId }) => cartCreated(restaurantId),
    onError(failure) {
      if (failure instanceof Refusal) showError(failure.message || 'Failed to place an order.');
    },
  });
}

const updateInTurn = (update: LocalOrderUpdate) =>
  changeInTurn(update.orderId, () => updateLocalOrder(update));

export const useUpdateLocalOrder = () => useMutation({ mutationFn: updateInTurn });

/** Ends once all open pages of the cart have loaded the new dish, or failed to. */
export function useEditDish() {
  return useMutation({
    async mutationFn(update: LocalOrderUpdate) {
      await updateInTurn(update);
      const pages = [cacheKeys.cartItems(update.orderId), cacheKeys.orderDetails(update.orderId)];
      // What is loading now has begun after the change: see `cartChanged`.
      const options = { cancelRefetch: false };
      await Promise.all(
        pages.map((queryKey) => queryClient.refetchQueries({ queryKey, type: 'active' }, options)),
      );
    },
  });
}

/** Not a hook, for changes that go on after their screen has closed. */
export async function updateLocalOrder(update: LocalOrderUpdate): Promise<void> {
  noteCartUse(update.orderId);
  const request = post(path`/orders/update/local/menudata/${update.orderId}`, update);
  // Even when the answer is lost, the cart may have changed.
  await request.finally(() => cartChanged(update.restaurantId, update.orderId));
}

export function cartCreated(restaurantId: number): void {
  store.dispatch(incrementBasketCount());
  refreshCarts(restaurantId);
}

export function cartChanged(restaurantId: number, orderId: number): void {
  refreshCarts(restaurantId);
  queryClient.invalidateQueries({ queryKey: cacheKeys.cartItems(orderId) });
  // The confirmation knows its own changes. It loads those of other screens when the customer comes back.
  queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(orderId), refetchType: 'none' });
  refreshLoading(cacheKeys.orderDetails(orderId));
}

/** The basket count includes ongoing orders, so it only grows when there was no cart before. */
export function orderPlaced(restaurantId: number, cartId: number | null): void {
  if (cartId === null) store.dispatch(incrementBasketCount());
  // The tracking doesn't wait for changes that come too late.
  else queues.delete(cartId);
  store.dispatch(incrementOnGoingOrdersCount());
  refreshCarts(restaurantId);
}

export function cartRemoved(restaurantId: number): void {
  removeFromCache(restaurantId);
  store.dispatch(decrementBasketCount());
  refreshCarts(restaurantId);
}

/** Without a number, as after a lost answer, the count is only loaded again. */
export function cartsCleared(basketCount: number | null): void {
  removeFromCache();
  if (basketCount !== null) store.dispatch(setBasketCount(basketCount));
  refreshCarts();
}

type Row = { restaurantId?: number; status?: string };

/** Otherwise a cart could be removed again until the lists have reloaded. One of them holds orders too. */
function removeFromCache(restaurantId?: number): void {
  // An open checkout of the cart closes when the customer comes back to it.
  queryClient.invalidateQueries({ queryKey: cacheKeys.orderDetails(), refetchType: 'none' });
  const userId = store.getState().auth.user?.id;
  if (userId === undefined) return;
  const isGone = (row: Row) =>
    (row.status ?? 'local') === 'local' && (restaurantId ?? row.restaurantId) === row.restaurantId;
  for (const queryKey of [cacheKeys.cart(userId), cacheKeys.myOrders(userId, 'active_with_parcel')]) {
    queryClient.setQueriesData<CachedList<Row>>({ queryKey }, (list) =>
      changeRecords(list, (row) => (isGone(row) ? null : row)),
    );
  }
}
