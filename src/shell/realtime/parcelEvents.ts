import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { refreshLoading, refreshParcel, refreshParcelLists } from '@/core/api/refresh';
import type { CachedList } from '@/core/api/usePagedQuery';
import { chatName } from '@/features/chat/chatName';
import type { OrderSummary, ParcelOrderSummary } from '@/features/orders/types';
import { tellOfParcel } from '../notifications/urgentNews';
import { offerLastWords } from './chatEvents';
import type { EventContext, EventHandlers, SocketEvents } from './events';

type Message = SocketEvents['PARCEL_STATUS_UPDATE'];

export const parcelEvents = {
  PARCEL_STATUS_UPDATE: {
    ids: ['parcel_id', 'order_id'],
    handle(message, context) {
      const { parcel_id, order_id, status } = message;
      refreshParcel(parcel_id);
      if (status !== 'delivered' && status !== 'cancelled') return updateRows(message, context);
      refreshParcelLists(context.ownId);
      const chat = chatName('parcel', order_id);
      if (status === 'delivered') return offerLastWords(chat, context);
      context.hideSnackbar(chat);
      tellOfParcel(context.ownId, parcel_id);
    },
  },

  PARCEL_RIDER_ASSIGNED: {
    ids: ['parcel_id', 'order_id'],
    handle(message, context) {
      refreshParcel(message.parcel_id);
      updateRows(message, context);
    },
  },
} satisfies Partial<EventHandlers>;

/** Shows the new status in the cached lists at once. */
function updateRows(message: Message, { ownId }: EventContext): void {
  const update = <Row extends ParcelOrderSummary>(row: Row): Row =>
    row.orderId === message.order_id ? { ...row, status: message.status } : row;
  const parcels = cacheKeys.expressOrders(ownId, 'on-going');
  queryClient.setQueriesData<CachedList<ParcelOrderSummary>>({ queryKey: parcels }, (list) =>
    changeRecords(list, update),
  );
  refreshLoading(parcels);
  const orders = cacheKeys.myOrders(ownId, 'active_with_parcel');
  queryClient.setQueriesData<CachedList<OrderSummary>>({ queryKey: orders }, (list) =>
    changeRecords(list, (row) => (row.typeOfOrder === 'parcel' ? update(row) : row)),
  );
  refreshLoading(orders);
}
