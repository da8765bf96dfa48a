import type { AlertRequest } from '@/core/utils/emitters';

/** Tells why an order will not come. Its tracking closes with the alert. */
export const cancelledAlert = (
  orderId: number | string,
  reason: string | null | undefined,
  closeTracking: () => void,
): AlertRequest => ({
  type: 'error',
  title: 'ZAVITO',
  message: `We’re sorry, but your order ${orderId} has been cancelled${reason ? ` due to ${reason}` : ''}`,
  // The message and the open tracking may both find out.
  topic: `cancellation of order ${orderId}`,
  onOk: closeTracking,
});
