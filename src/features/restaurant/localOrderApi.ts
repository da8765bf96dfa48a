import { useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { apiEndpoints } from '@/core/api/endpoints';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { post } from '@/core/api/requests';
import { decrementBasketCount, incrementBasketCount } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { showToast } from '@/core/utils/showToast';
import type { LocalOrder, LocalOrderUpdate } from './types';

/** The customer's cart at one restaurant; without an `id` there is none. */
export function useGetCheckLocalOrderExistQuery(restaurantId: number) {
  return useQuery({
    queryKey: cacheKeys.localOrderExist(restaurantId),
    queryFn: async () => apiEndpoints.order.checkLocalOrderExist(restaurantId),
  });
}

export function useCreateLocalOrder<Order extends { restaurantId: number } = LocalOrder>() {
  return useMutation({
    mutationFn: (order: Order) => post<{ id: number }>('/orders/add', order),
    onSuccess: (_, { restaurantId }) => cartCreated(restaurantId),
    onError(failure) {
      if (failure instanceof Refusal) {
        showToast('error', 'Error', failure.message || 'Failed to place an order.');
      }
    },
  });
}

export function useUpdateLocalOrder() {
  return useMutation({
    mutationFn: (update: LocalOrderUpdate) =>
      post(path`/orders/update/local/menudata/${update.orderId}`, update),
    onSuccess: (_, { restaurantId, orderId }) => cartChanged(restaurantId, orderId),
  });
}

export function cartCreated(restaurantId: number): void {
  store.dispatch(incrementBasketCount());
  refreshCarts(restaurantId);
}

export function cartChanged(restaurantId: number, orderId: number): void {
  refreshCarts(restaurantId);
  queryClient.invalidateQueries({ queryKey: cacheKeys.cartItems(orderId) });
}

export function cartRemoved(restaurantId: number): void {
  store.dispatch(decrementBasketCount());
  refreshCarts(restaurantId);
}

function refreshCarts(restaurantId: number): void {
  const userId = store.getState().auth.user?.id;
  if (userId !== undefined) {
    queryClient.invalidateQueries({ queryKey: cacheKeys.myOrders(userId, 'active_with_parcel') });
    queryClient.invalidateQueries({ queryKey: cacheKeys.cart(userId) });
  }
  queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(restaurantId) });
}
