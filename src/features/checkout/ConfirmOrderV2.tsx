import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { Confirmation } from './components/confirm/Confirmation';
import { useGetOrderDetailsQuery } from './orderDetailsApi';

/** The last look at a cart, or at an earlier order that is placed again, on the way to the checkout. */
export function ConfirmOrderV2() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false } = useParams('ConfirmOrder');
  const { data, isError, isFetching, refetch } = useGetOrderDetailsQuery(id);
  // What could not be read again may have changed.
  const order = isError ? null : data;

  const isPlaced = !reOrder && order && order.status !== 'local';
  const isInFront = useIsFocused();
  const track = useEffectEvent(() => navigation.replace('TrackOrder', { id }));
  useEffect(() => {
    if (isPlaced && isInFront) track();
  }, [isPlaced, isInFront]);

  return (
    <Container>
      <Header heading={t('confirmOrder.header.title')} showBackIcon onBackPress={navigation.goBack} />
      {order && !isPlaced && (
        <Confirmation key={id} order={order} reload={refetch} isReloading={isFetching} />
      )}
      {!order && isFetching && <ActivityLoaderAnimation />}
      {!order && !isFetching && (
        <ErrorState
          message={t('confirmOrder.loading.error')}
          retryText={t('confirmOrder.loading.retry')}
          onRetry={refetch}
        />
      )}
    </Container>
  );
}
