import { confirmNews } from '@/core/utils/confirmedNews';
import { type AlertRequest, alertEmitter } from '@/core/utils/emitters';
import { cancellationOf, removedDishes } from './orderTopics';

/** Tells why an order will not come. A parcel has its tracking number. The order's tracking closes with the alert. */
export function cancelledAlert(
  orderId: number | string,
  closeTracking?: () => void,
  reason?: string | null,
): AlertRequest & { topic: string } {
  // The message and the open tracking may both find out.
  const topic = cancellationOf(orderId);
  return {
    type: 'error',
    title: 'ZAVITO',
    message: `We’re sorry, but your order ${orderId} has been cancelled${reason ? ` due to ${reason}` : ''}`,
    topic,
    onOk() {
      confirmNews(topic);
      // It lies below, with a sum that nobody pays any more.
      alertEmitter.emit('closeAlert', removedDishes(orderId));
      closeTracking?.();
    },
  };
}
