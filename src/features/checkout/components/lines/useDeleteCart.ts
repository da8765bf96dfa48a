import { useRef } from 'react';
import { Refusal } from '@/core/api/Refusal';
import { useCloseScreen } from '@/core/utils/routes';
import { useDeleteOrder } from '../../deleteOrderApi';

/** Deletes the cart and closes its screen. A refusal means that the cart is already gone. */
export function useDeleteCart(cart: { orderId: number; restaurantId: number }) {
  const closeScreen = useCloseScreen();
  const { mutateAsync, isPending } = useDeleteOrder();
  const isUnderWay = useRef(false);

  async function deleteCart(why: { isExplained?: boolean } = {}): Promise<void> {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      await mutateAsync({ ...cart, ...why });
    } catch (failure) {
      if (!(failure instanceof Refusal)) {
        isUnderWay.current = false;
        return;
      }
    }
    closeScreen();
  }

  return { deleteCart, isDeleting: isPending };
}
