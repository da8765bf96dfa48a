import { useTranslate } from '@/core/i18n/useTranslate';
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
