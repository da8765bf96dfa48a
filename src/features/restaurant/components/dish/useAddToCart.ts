import { useRef } from 'react';
import { handleApiError } from '@/core/api/handleApiError';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { refreshCartSummary } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { holds } from '../../cartLines';
import {
  cartChanged,
  cartCreated,
  cartItemsQuery,
  checkLocalOrderExist,
  type LocalOrderSummary,
  useCreateLocalOrder,
  useUpdateLocalOrder,
} from '../../localOrderApi';
import type { LocalOrderMenuItem, OrderMenuLine } from '../../types';

/** The last dish that was sent without getting an answer. It may still have reached the cart. */
type Attempt = {
  menuItem: LocalOrderMenuItem;
  /** Number of dishes in the cart before. */
  itemsCount: number;
  /** The dish's line, if it was found in the cart. */
  lineId?: number;
};

/**
 * Adds a dish to the customer's cart, and only once, even when answers get lost and the customer tries again.
 */
export function useAddToCart() {
  const t = useTranslate();
  const userId = useUserId();
  const create = useCreateLocalOrder();
  const update = useUpdateLocalOrder();
  const lastAttempt = useRef<Attempt>(null);

  /** Resolves with whether the dish is in the cart now. If not, the customer has been told why. */
  async function addToCart(restaurantId: number, menuItem: LocalOrderMenuItem): Promise<boolean> {
    let failure = 'Failed to add item in the cart.';
    try {
      const cart = await checkLocalOrderExist(restaurantId);
      if (!cart?.id) {
        lastAttempt.current = { menuItem, itemsCount: 0 };
        await create.mutateAsync({ status: 'local', menuData: [menuItem], restaurantId, userId });
        return true;
      }

      failure = t('menuItem.addToCartError');
      const order = { restaurantId, userId, orderId: cart.id };
      const attempt = lastAttempt.current;
      const line = attempt && (await findLine(cart, attempt));
      if (!line) {
        lastAttempt.current = { menuItem, itemsCount: cart.itemsCount };
        await update.mutateAsync({ ...order, action: 'menu_added', menuItem });
        return true;
      }

      if (attempt.itemsCount === 0 && !attempt.lineId) cartCreated(restaurantId);
      else cartChanged(restaurantId, cart.id);
      lastAttempt.current = { ...attempt, lineId: line.id };
      if (!holds(line, menuItem)) {
        await update.mutateAsync({ ...order, action: 'menu_update', orderMenuId: line.id, menuItem });
      }
      return true;
    } catch (error) {
      if (error instanceof Refusal) lastAttempt.current = null;
      handleApiError(error, failure);
      // If the customer gives up, the restaurant's page must show what the cart really holds.
      refreshCartSummary(restaurantId);
      return false;
    }
  }

  return { addToCart, isSending: create.isPending || update.isPending };
}

/** The line of an earlier attempt that reached the cart after all. */
async function findLine(
  cart: LocalOrderSummary,
  { menuItem, itemsCount, lineId }: Attempt,
): Promise<OrderMenuLine | undefined> {
  if (!lineId && cart.itemsCount <= itemsCount) return undefined;
  const lines = await queryClient.fetchQuery(cartItemsQuery(cart.id));
  return lines?.find((line) => (lineId ? line.id === lineId : holds(line, menuItem)));
}
