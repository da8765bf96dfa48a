import { useEffect } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Loaded } from '@/core/ui/Loaded';
import { alertEmitter } from '@/core/utils/emitters';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useGetOrderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import { cancelledAlert } from './cancelledAlert';
import { closeTracking } from './closeTracking';
import { isWithRider } from './components/isWithRider';
import { MapTrackView } from './components/MapTrackView';
import { StatusView } from './components/StatusView';
import { TrackOrderHeader } from './components/TrackOrderHeader';
import { TrackOrderSkeleton } from './components/TrackOrderSkeleton';
import { useCancelOrder } from './components/useCancelOrder';
import { useCloseInBackground } from './components/useCloseInBackground';

/** Follows an order until it is delivered. Messages of the realtime channel keep it up to date. */
export function TrackOrder() {
  const { id } = useParams('TrackOrder');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const query = useGetOrderDetailsQuery(id);
  const { data, isError } = query;
  const order = isError ? undefined : (data ?? undefined);
  const cancellation = useCancelOrder(id);
  const isCancelledByOthers = order?.status === 'cancelled' && !cancellation.isCancelling;

  // The message about it may have been lost with the connection.
  useEffect(() => {
    if (!isCancelledByOthers) return;
    const alert = cancelledAlert(id, null, () => closeTracking(id, navigation));
    alertEmitter.emit('showAlert', alert);
  }, [isCancelledByOthers, id, navigation]);

  useCloseInBackground(order !== undefined && isWithRider(order));

  return (
    <Container includeTopSafeArea={false}>
      <Loaded
        query={query}
        mustBeCurrent
        skeleton={<TrackOrderSkeleton />}
        failed={t('trackOrder.failedMessage')}
        retryText={t('trackOrder.retry')}
      >
        {(current) =>
          isWithRider(current) ? <MapTrackView order={current} /> : <StatusView order={current} />
        }
      </Loaded>
      <TrackOrderHeader order={order} {...cancellation} />
    </Container>
  );
}
