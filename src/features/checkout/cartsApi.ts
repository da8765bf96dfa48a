import { useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { printingFailure } from '@/core/api/printingFailure';
import { refreshCarts } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { cartItemsQuery, cartsCleared } from '@/features/restaurant/localOrderApi';
import type { SavedBasket } from './types';

/** All carts of the customer. Never stale: every change of a cart refreshes the list. */
const customerCartQuery = (customerId: number) =>
  pagedQueryOptions({
    queryKey: cacheKeys.cart(customerId),
    request: (page) =>
      post<PagedRecords<SavedBasket>>(path`/orders/getCartByCustomerId/10/${page}`, { customerId }),
    staleTime: Number.POSITIVE_INFINITY,
  });

export const useGetCustomerCartQuery = (customerId: number) => usePagedQuery(customerCartQuery(customerId));

export const useGetCartItemsQuery = (orderId: number) => useQuery(cartItemsQuery(orderId));

export function useClearCart() {
  return useMutation({
    mutationFn: (userId: number) =>
      printingFailure(
        'clearing cart',
        post<{ basketCount?: number }>('/orders/clearCartByCustomerId', { userId }),
      ),
    onSuccess: ({ data }) => cartsCleared(data?.basketCount ?? 0),
    onError() {
      // The carts may be gone although the answer got lost.
      refreshCarts();
      showError('Failed to remove orders from your cart.');
    },
  });
}
