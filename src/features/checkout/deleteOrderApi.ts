import { useMutation } from '@tanstack/react-query';
import { printingFailure } from '@/core/api/printingFailure';
import { refreshCarts } from '@/core/api/refresh';
import { del } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { cartRemoved, checkLocalOrderExist } from '@/features/restaurant/localOrderApi';

type Cart = {
  orderId: number;
  restaurantId: number;
  /** The customer has just been told why the cart goes. */
  isExplained?: boolean;
};

/** Deletes a cart. */
export function useDeleteOrder() {
  return useMutation({
    mutationFn: ({ orderId, restaurantId }: Cart) =>
      sendOnce(
        printingFailure('removing order', del(path`/orders/delete/${orderId}`)),
        async () => (await checkLocalOrderExist(restaurantId))?.id !== orderId,
      ),
    onSuccess(_, { restaurantId, isExplained }) {
      cartRemoved(restaurantId);
      if (!isExplained) showToast('success', 'Success', 'Order has been removed from your cart.');
    },
    onError(_, { restaurantId }) {
      // Another phone may have been quicker.
      refreshCarts(restaurantId);
      showError('Failed to remove order.');
    },
  });
}
