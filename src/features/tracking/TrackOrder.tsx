import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { useParams } from '@/core/utils/routes';
import { useFollowAppState } from '@/features/chat/useFollowAppState';
import { useGetOrderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import { isWithRider } from './components/isWithRider';
import { MapTrackView } from './components/MapTrackView';
import { StatusView } from './components/StatusView';
import { TrackOrderHeader } from './components/TrackOrderHeader';
import { TrackOrderSkeleton } from './components/TrackOrderSkeleton';

/** Follows an order until it is delivered. Messages of the realtime channel keep it up to date. */
export function TrackOrder() {
  const { id } = useParams('TrackOrder');
  const t = useTranslate();
  const { data, isPending, isError, refetch } = useGetOrderDetailsQuery(id);
  const order = isError ? undefined : (data ?? undefined);
  useFollowAppState({
    closesInBackground: order !== undefined && isWithRider(order),
    onReturn: refetch,
  });

  return (
    <Container includeTopSafeArea={false}>
      {isPending && <TrackOrderSkeleton />}
      {!isPending && !order && (
        <ErrorState
          message={t('trackOrder.failedMessage')}
          retryText={t('trackOrder.retry')}
          onRetry={refetch}
        />
      )}
      {order && (isWithRider(order) ? <MapTrackView order={order} /> : <StatusView order={order} />)}
      <TrackOrderHeader order={order} />
    </Container>
  );
}
