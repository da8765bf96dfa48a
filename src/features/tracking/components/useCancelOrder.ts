import { useEffect, useEffectEvent, useRef } from 'react';
import { refreshOrder } from '@/core/api/refresh';
import { socketService } from '@/core/api/socketService';
import { useTranslate } from '@/core/i18n/useTranslate';
import { decrementBasketCount, decrementOnGoingOrdersCount } from '@/core/store/authSlice';
import { useUserId } from '@/core/store/currentUser';
import { useAppDispatch } from '@/core/store/store';
import { confirmNews } from '@/core/utils/confirmedNews';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { useOneRun } from '@/core/utils/useOneRun';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import type { FoodOrder } from '@/features/checkout/types';
import { cancelledAlert } from '../cancelledAlert';
import { closeTracking } from '../closeTracking';
import { cancellationOf, orderStep } from '../orderTopics';

const ANSWER_MS = 10_000;
/** Topics of alerts. The question ends with the order's next step, the failure when the order is cancelled after all. */
const topicsOf = (orderId: number) => ({
  question: `cancel order ${orderId}?`,
  failure: `cancellation of order ${orderId} failed`,
});

/**
 * Cancels an order that the restaurant has not accepted yet. The order only counts as cancelled when the
 * backend says so. `status` is the newest that is known: others may cancel the order too.
 */
export function useCancelOrder(id: number, status: string | undefined) {
  const t = useTranslate();
  const dispatch = useAppDispatch();
  const userId = useUserId();
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();
  const request = useRef<'none' | 'sent' | 'done'>('none');
  const isDone = () => request.current === 'done';
  const { question, failure } = topicsOf(id);

  const onCancelled = useEffectEvent(() => {
    if (request.current !== 'none') return finish();
    // The message about it may have been lost with the connection.
    alertEmitter.emit(
      'showAlert',
      cancelledAlert(id, () => closeTracking(id, navigation)),
    );
  });
  useEffect(() => {
    if (status === 'cancelled') onCancelled();
    return () => {
      alertEmitter.emit('closeAlert', question);
      // The message about the next step may have been lost too.
      if (status) alertEmitter.emit('closeAlert', orderStep(id));
    };
  }, [status, question, id]);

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
      cancelText: t('alert.doNotCancel'),
      topic: question,
      onConfirm: () => run(() => send(order).catch(reportFailure)),
    });
  }

  async function send({ restaurantInfo }: FoodOrder) {
    if (!socketService.isSocketConnected()) throw new Error('No connection');
    request.current = 'sent';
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
        ANSWER_MS,
        () => resolve(finish()),
      );
      setTimeout(resolve, ANSWER_MS);
    });
    if (isDone()) return;
    const order = await fetchOrderDetails(id);
    if (order?.status === 'cancelled') return finish();
    request.current = 'none';
    throw new Error('Not cancelled');
  }

  /** Called for the answer and for the order's status. Takes effect only once. */
  function finish() {
    if (isDone()) return;
    request.current = 'done';
    confirmNews(cancellationOf(id));
    alertEmitter.emit('closeAlert', failure);
    showToast('success', 'Success', 'Order cancelled successfully');
    dispatch(decrementBasketCount());
    dispatch(decrementOnGoingOrdersCount());
    refreshOrder(id, userId);
    closeTracking(id, navigation);
  }

  function reportFailure() {
    alertEmitter.emit('showAlert', {
      type: 'error',
      title: 'Error',
      message: 'Failed to cancel the order. Please try again or contact customer support.',
      topic: failure,
    });
  }

  return {
    isCancelling: isRunning,
    cancel: () => run(() => ask().catch(() => navigation.isFocused() && reportFailure())),
  };
}
