import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import type { CachedList } from '@/core/api/usePagedQuery';
import type { EventContext, EventHandlers, SocketEvents } from './events';

type Message = SocketEvents['PARCEL_STATUS_UPDATE'];
type Row = { orderId: number; typeOfOrder?: string; status: string };

export const parcelEvents: EventHandlers<'PARCEL_STATUS_UPDATE' | 'PARCEL_RIDER_ASSIGNED'> = {
  PARCEL_STATUS_UPDATE(message, context) {
    refreshParcel(message, context);
    if (message.status !== 'delivered' && message.status !== 'cancelled') return updateRows(message, context);

    const { ownId, cache } = context;
    const ended = [
      cacheKeys.expressOrders(ownId, 'history'),
      cacheKeys.expressOrders(ownId, 'on-going'),
      cacheKeys.myOrders(ownId, 'history_food_parcel'),
      cacheKeys.myOrders(ownId, 'active_with_parcel'),
    ];
    for (const queryKey of ended) cache.invalidateQueries({ queryKey });
  },

  PARCEL_RIDER_ASSIGNED(message, context) {
    refreshParcel(message, context);
    updateRows(message, context);
  },
};

function refreshParcel({ parcel_id }: Message, { cache }: EventContext): void {
  cache.invalidateQueries({ queryKey: cacheKeys.parcelDetails(parcel_id) });
}

/** The lists of ongoing orders take over all that the message tells. */
function updateRows(message: Message, { ownId, cache }: EventContext): void {
  const update = (row: Row): Row => (row.orderId === message.order_id ? { ...row, ...message } : row);
  cache.setQueryData<CachedList<Row>>(cacheKeys.expressOrders(ownId, 'on-going'), (list) =>
    changeRecords(list, update),
  );
  const ongoing = [...cacheKeys.myOrders(ownId, 'active_with_parcel'), null, null];
  cache.setQueryData<CachedList<Row>>(ongoing, (list) =>
    changeRecords(list, (row) => (row.typeOfOrder === 'parcel' ? update(row) : row)),
  );
}
