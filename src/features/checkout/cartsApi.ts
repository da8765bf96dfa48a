import { useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { printingFailure } from '@/core/api/printingFailure';
import { refreshCarts } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { cartItemsQuery, cartsCleared } from '@/features/restaurant/localOrderApi';
import type { SavedBasket } from './types';

const fetchCarts = (customerId: number, page: number) =>
  post<PagedRecords<SavedBasket>>(path`/orders/getCartByCustomerId/10/${page}`, { customerId });

/** All carts of the customer. Never stale: every change of a cart refreshes the list. */
const customerCartQuery = (customerId: number) =>
  pagedQueryOptions({
    queryKey: cacheKeys.cart(customerId),
    request: (page) => fetchCarts(customerId, page),
    staleTime: Number.POSITIVE_INFINITY,
  });

export const useGetCustomerCartQuery = (customerId: number) => usePagedQuery(customerCartQuery(customerId));

export const useGetCartItemsQuery = (orderId: number) => useQuery(cartItemsQuery(orderId));

export function useClearCart() {
  return useMutation({
    mutationFn: (userId: number) =>
      sendOnce(
        printingFailure(
          'clearing cart',
          post<{ basketCount?: number }>('/orders/clearCartByCustomerId', { userId }),
        ),
        async () => (await fetchCarts(userId, 1)).data?.records.length === 0,
      ),
    onSuccess: (reply) => cartsCleared(reply && (reply.data?.basketCount ?? 0)),
    onError() {
      // Some carts may be gone all the same.
      refreshCarts();
      showError('Failed to remove orders from your cart.');
    },
  });
}
