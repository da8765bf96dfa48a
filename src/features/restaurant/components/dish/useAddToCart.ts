import { useRef } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { apiEndpoints } from '@/core/api/endpoints';
import { handleApiError } from '@/core/api/handleApiError';
import { queryClient } from '@/core/api/queryClient';
import { useTranslate } from '@/core/i18n/useTranslate';
import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { cartChanged, cartCreated, useCreateLocalOrder, useUpdateLocalOrder } from '../../localOrderApi';
import type { LocalOrderMenuItem } from '../../types';

/** Adds dishes to the customer's cart at their restaurant. */
export function useAddToCart() {
  const t = useTranslate();
  const userId = useAppSelector(({ auth }) => auth.user?.id) ?? GUEST_ID;
  const create = useCreateLocalOrder();
  const update = useUpdateLocalOrder();
  /** The line that was sent last, with what the cart held before. */
  const lastSent = useRef({ line: '', itemsCount: 0 });

  /** Whether the dish is in the cart now. If not, the customer has been told why. */
  async function addToCart(restaurantId: number, menuItem: LocalOrderMenuItem): Promise<boolean> {
    let failure = 'Failed to add item in the cart.';
    try {
      const cart = await apiEndpoints.order.checkLocalOrderExist(restaurantId);
      const orderId = cart?.id;
      const before = lastSent.current;
      const now = { line: JSON.stringify(menuItem), itemsCount: cart?.itemsCount ?? 0 };

      // The reply got lost, but the dish had come in.
      if (orderId && now.line === before.line && now.itemsCount > before.itemsCount) {
        if (before.itemsCount) cartChanged(restaurantId, orderId);
        else cartCreated(restaurantId);
        return true;
      }

      lastSent.current = now;
      if (orderId) failure = t('menuItem.addToCartError');
      if (orderId) {
        await update.mutateAsync({ action: 'menu_added', restaurantId, userId, orderId, menuItem });
      } else await create.mutateAsync({ status: 'local', menuData: [menuItem], restaurantId, userId });
      return true;
    } catch (error) {
      handleApiError(error, failure);
      // Whoever gives up here finds on the restaurant's page what the cart really holds.
      queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(restaurantId) });
      return false;
    }
  }

  return { addToCart, isSending: create.isPending || update.isPending };
}
