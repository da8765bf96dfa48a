import { useRef } from 'react';
import { Refusal } from '@/core/api/Refusal';
import { useAppNavigation, useCloseScreen } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { changeInTurn } from '@/features/restaurant/localOrderApi';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { useDeleteOrder } from '../../deleteOrderApi';
import { NOT_SAVED } from './lineUpdates';
import type { useLineChanges } from './useLineChanges';

type Cart = { orderId: number; restaurantId: number };
type LineChanges = Pick<ReturnType<typeof useLineChanges>, 'change' | 'flush'>;

/** Deletes the cart and closes its screen. */
export function useDeleteCart(cart: Cart, loadLines: () => Promise<OrderMenuLine[] | null | undefined>) {
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const { mutateAsync, isPending } = useDeleteOrder();
  const { isRunning, run } = useOneRun();
  const isUnderWay = useRef(false);

  async function deleteCart(why: { isExplained?: boolean } = {}): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      // What is added after leaving this page must not go with the cart.
      await changeInTurn(cart.orderId, () => mutateAsync({ ...cart, ...why }));
      closeScreen();
    } catch (failure) {
      isUnderWay.current = false;
      // Another phone has deleted or placed it. Once the page knows that, it closes or opens the order.
      if (failure instanceof Refusal) await loadLines().catch(() => {});
    }
  }

  /** Removes the only dish that is shown. The cart goes with it unless another phone has added more. */
  const removeLast = (line: OrderMenuLine, { change, flush }: LineChanges) =>
    run(async () => {
      const lines = (await flush()) ? await loadLines().catch(() => null) : null;
      // Who has left meanwhile may be adding to the cart.
      if (!lines || !navigation.isFocused()) showError(NOT_SAVED);
      else if (lines.every(({ id }) => id === line.id)) await deleteCart();
      else change(line, 0);
    });

  return { deleteCart, removeLast, isDeleting: isPending || isRunning };
}
