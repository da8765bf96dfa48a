import { useState } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { ListFilters, type Period } from '@/core/ui/ListFilters';
import { formatDate } from '@/core/utils/times';
import { type OrderListStatus, useGetCustomerOrdersQuery } from '../../ordersApi';
import { OrderList } from './OrderList';

/** Orders that were delivered or cancelled. */
export function OrdersHistory() {
  const t = useTranslate();
  const customerId = useUserId();
  const [orderStatus, setOrderStatus] = useState<OrderListStatus>('history_food_parcel');
  const [period, setPeriod] = useState<Period | null>(null);
  const query = useGetCustomerOrdersQuery({
    customerId,
    orderStatus,
    startDate: period && formatDate(period.start, 'yyyy-MM-dd'),
    endDate: period && formatDate(period.end, 'yyyy-MM-dd'),
  });

  return (
    <>
      {customerId !== GUEST_ID && (
        <ListFilters<OrderListStatus>
          title={t('myOrders.status')}
          options={[
            { id: '1', label: t('myOrders.allStatus'), value: 'history' },
            { id: '2', label: t('myOrders.completed'), value: 'delivered' },
            { id: '3', label: t('myOrders.cancelled'), value: 'cancelled' },
          ]}
          value={orderStatus}
          onValueChange={setOrderStatus}
          period={period}
          onPeriodChange={setPeriod}
        />
      )}
      <OrderList
        query={query}
        empty={{ heading: t('noOrders.history.heading'), subtitle: t('noOrders.history.subtitle') }}
        errorText="Failed to load orders history"
      />
    </>
  );
}
