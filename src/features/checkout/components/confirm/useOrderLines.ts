/*
 * Keeps the dishes of an order in step with what can still be ordered, for a cart and for a
 * reorder. Stored lines are filtered and pass through `useLineChanges`, and the changes are sent
 * for a cart only. Lines that are gone or short are dropped or cut, with one message for both.
 */
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { useTranslate } from '@/core/i18n/useTranslate';
import { checkoutOf, identityOf } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { joinSentences } from '@/core/utils/words';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { noteLine } from '../../orderDetailsApi';
import type { FoodOrder } from '../../types';
import { NOT_SAVED, removeLines, sendQuantity, shortageText, unavailableText } from '../lines/lineUpdates';
import { canBeOrdered, findShortages } from '../lines/stock';
import { useDeleteCart } from '../lines/useDeleteCart';
import { useLineChanges } from '../lines/useLineChanges';
import { useUnavailableLines } from '../lines/useUnavailableLines';
import { useOutdatedLines } from './useOutdatedLines';

type Options = {
  cart: { orderId: number; restaurantId: number; userId: number };
  reOrder: boolean;
  reload: UseQueryResult<FoodOrder | null>['refetch'];
};

/** The dishes that are about to be ordered. What has run out goes, and the customer is told. */
export function useOrderLines(stored: OrderMenuLine[], { cart, reOrder, reload }: Options) {
  const t = useTranslate();
  const whenInFront = useWhenInFront();
  // `throwOnError` makes a failed reload reject. Without it `refetch` would resolve, and the old
  // `menuData` could pass for the current one.
  const { deleteCart, removeLast, isDeleting } = useDeleteCart(
    cart,
    async () => (await reload({ throwOnError: true })).data?.menuData,
  );
  const { lines, change, flush, release, isPausing } = useLineChanges(stored.filter(canBeOrdered), {
    orderId: cart.orderId,
    send: async (line) => {
      // Once it is placed, the order belongs to the kitchen.
      const isPlaced = !checkoutOf(identityOf(cart.orderId), store.getState().checkout);
      if (reOrder || isPlaced) return;
      try {
        noteLine(cart.orderId, await sendQuantity(cart, line));
      } catch (failure) {
        // Other failures go back to `useLineChanges`. Only a refusal is dealt with here.
        if (!(failure instanceof Refusal)) throw failure;
        // Another phone has removed the dish or placed the order, so another try would be refused too.
        showError(failureText(failure, NOT_SAVED));
        release(line);
        reload();
      }
    },
  });

  const tell = (message: string) =>
    whenInFront(() => alertEmitter.emit('showAlert', { type: 'error', title: 'ZAVITO', message }));

  useUnavailableLines(stored, (gone) => {
    const shortages = findShortages(lines);
    for (const { line, quantity } of shortages) change(line, quantity);
    if (gone.length && !reOrder) removeLines(cart, gone);
    if (gone.length || shortages.length) {
      tell(
        joinSentences(
          gone.length > 0 && unavailableText(gone, t),
          shortages.length > 0 && shortageText(shortages),
        ),
      );
    }
    // `some` is also false for an empty list. `isExplained` tells `deleteCart` that the message
    // above has named the dishes that are gone.
    if (!reOrder && !stored.some(canBeOrdered)) deleteCart({ isExplained: gone.length > 0 });
  });

  const outdated = useOutdatedLines(lines, reOrder);
  // A reorder drops outdated dishes by itself, a cart hands them to the caller. The effect depends
  // on this boolean because `outdated` is a new array on each render.
  const isToBeCut = reOrder && outdated.length > 0;
  const leaveOut = useEffectEvent(() => {
    for (const line of outdated) change(line, 0);
    tell(unavailableText(outdated, t));
  });
  useEffect(() => {
    if (isToBeCut) leaveOut();
  }, [isToBeCut]);

  function changeQuantity(line: OrderMenuLine, quantity: number) {
    // With two lines, setting one to 0 passes here. With a single line, 0 goes on to the branches
    // below: a reorder refuses, a cart calls `removeLast`.
    if (quantity > 0 || lines.length > 1) change(line, quantity);
    else if (reOrder) showError('At least one item is required for reorder.');
    else removeLast(line, { change, flush });
  }

  return { lines, outdated: reOrder ? [] : outdated, changeQuantity, flush, release, isPausing, isDeleting };
}
