import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshLoading } from '@/core/api/refresh';
import { orderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import type { ChatRoutes } from './routes';

type Counted = { pendingChatReadCount?: number | null };

/** Changes the number of unread messages on the tracking screen of an order or parcel. */
export function changeUnreadCount(
  { orderId, isParcel, trackingNumber }: ChatRoutes['OrderChat'],
  change: (count: number) => number,
): void {
  const changed = <Record extends Counted>(record: Record): Record => ({
    ...record,
    pendingChatReadCount: change(record.pendingChatReadCount ?? 0),
  });
  if (!isParcel) {
    queryClient.setQueryData(orderDetailsQuery(orderId).queryKey, (order) =>
      order?.riderInfo ? { ...order, riderInfo: changed(order.riderInfo) } : order,
    );
  } else if (trackingNumber) {
    queryClient.setQueryData<Counted>(
      cacheKeys.parcelTrackingDetails(trackingNumber),
      (parcel) => parcel && changed(parcel),
    );
  }
  refreshLoading(isParcel ? cacheKeys.parcelTrackingDetails() : cacheKeys.orderDetails(orderId));
}
