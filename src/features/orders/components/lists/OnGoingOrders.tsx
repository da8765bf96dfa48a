import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { onAppStateChange } from '@/core/platform/appState';
import { useUserId } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { useGetCustomerOrdersQuery } from '../../ordersApi';
import { NotificationBar } from './NotificationBar';
import { OrderList } from './OrderList';

/** Carts and ongoing orders. */
export function OnGoingOrders() {
  const t = useTranslate();
  const customerId = useUserId();
  const isSilent = useAppSelector(({ auth }) => auth.notificationPermissionStatus === 'denied');
  const query = useGetCustomerOrdersQuery({
    customerId,
    orderStatus: 'active_with_parcel',
    startDate: null,
    endDate: null,
  });

  // The app may have missed messages while it was in the background.
  const refresh = useEffectEvent(() => query.refetch());
  useEffect(() => onAppStateChange((state) => state === 'active' && refresh()), []);

  return (
    <>
      {isSilent && !query.isError && <NotificationBar />}
      <OrderList
        query={query}
        empty={{ heading: t('noOrders.onGoing.heading'), subtitle: t('noOrders.onGoing.subtitle') }}
        errorText="Failed to load active orders"
      />
    </>
  );
}
