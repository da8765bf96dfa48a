import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Loaded } from '@/core/ui/Loaded';
import { Spoken } from '@/core/ui/Spoken';
import { useParams } from '@/core/utils/routes';
import { useGetOrderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import type { FoodOrder } from '@/features/checkout/types';
import { isWithRider } from './components/isWithRider';
import { MapTrackView } from './components/MapTrackView';
import { riderNews } from './components/riderNews';
import { StatusView } from './components/StatusView';
import { TrackOrderHeader } from './components/TrackOrderHeader';
import { TrackOrderSkeleton } from './components/TrackOrderSkeleton';
import { useArrival } from './components/useArrival';
import { useCancelOrder } from './components/useCancelOrder';
import { useCloseInBackground } from './components/useCloseInBackground';

/** Follows an order until it is delivered. Messages of the realtime channel keep it up to date. */
export function TrackOrder() {
  const { id } = useParams('TrackOrder');
  const t = useTranslate();
  const query = useGetOrderDetailsQuery(id);
  const { data, isError } = query;
  const order = isError ? undefined : (data ?? undefined);
  const cancellation = useCancelOrder(id, data?.status);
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
        {(current) => <Progress order={current} />}
      </Loaded>
      <TrackOrderHeader order={order} {...cancellation} />
    </Container>
  );
}

function Progress({ order }: { order: FoodOrder }) {
  const arrival = useArrival(order);
  return (
    <>
      {isWithRider(order) ? <MapTrackView order={order} arrival={arrival} /> : <StatusView order={order} />}
      <Spoken text={riderNews(order.status, arrival)} />
    </>
  );
}
