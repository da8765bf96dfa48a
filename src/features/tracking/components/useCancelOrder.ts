import { useRef } from 'react';
import { refreshOrder } from '@/core/api/refresh';
import { socketService } from '@/core/api/socketService';
import { useTranslate } from '@/core/i18n/useTranslate';
import { decrementBasketCount, decrementOnGoingOrdersCount } from '@/core/store/authSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch } from '@/core/store/store';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import type { FoodOrder } from '@/features/checkout/types';
import { closeTracking } from '../closeTracking';
import { orderStep } from '../orderStep';

const ANSWER_MS = 10_000;
/** The topic of the alert that an order could not be cancelled. A late answer closes it. */
const FAILURE = 'cancellation failed';

/**
 * Cancels an order that the restaurant has not accepted yet. The order only counts as cancelled when the
 * backend says so.
 */
export function useCancelOrder(id: number) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const userId = useUserId();
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();
  const isCancelled = useRef(false);

  /** The restaurant may have accepted since the button appeared. */
  async function ask() {
    const order = await fetchOrderDetails(id);
    if (!navigation.isFocused()) return;
    if (order?.showCancelButton !== 1) {
      alertEmitter.emit('showAlert', {
        type: 'error',
        title: 'Zavito',
        message:
          'Your order cannot be cancelled at this time. Please contact customer support for assistance.',
      });
      return;
    }
    alertEmitter.emit('showAlert', {
      type: 'confirm',
      title: t('trackOrder.cancel'),
      message: t('trackOrder.cancelConfirmation'),
      topic: orderStep(id),
      onConfirm: () => run(() => send(order).catch(reportFailure)),
    });
  }

  async function send({ restaurantInfo }: FoodOrder) {
    if (!socketService.isSocketConnected()) throw new Error('No connection');
    await new Promise<void>((resolve) => {
      const restaurant = `restaurant_${restaurantInfo.id}` as const;
      socketService.emitCancelOrder(
        {
          event_name: 'CANCELLED_BY_USER',
          status: 'cancelled',
          receiver_id: restaurant,
          order_id: id,
          restaurant_id: restaurant,
          cancelReason: 'cancelled by user',
        },
        () => resolve(finish()),
      );
      setTimeout(resolve, ANSWER_MS);
    });
    if (isCancelled.current) return;
    const order = await fetchOrderDetails(id);
    if (order?.status !== 'cancelled') throw new Error('Not cancelled');
    finish();
  }

  /** Also called for a late answer, but takes effect only once. */
  function finish() {
    if (isCancelled.current) return;
    isCancelled.current = true;
    alertEmitter.emit('closeAlert', FAILURE);
    dispatch(decrementBasketCount());
    dispatch(decrementOnGoingOrdersCount());
    refreshOrder(id, userId);
    closeTracking(id, navigation);
  }

  return { isCancelling: isRunning, cancel: () => run(() => ask().catch(reportFailure)) };
}

function reportFailure() {
  alertEmitter.emit('showAlert', {
    type: 'error',
    title: 'Error',
    message: 'Failed to cancel the order. Please try again or contact customer support.',
    topic: FAILURE,
  });
}
