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

/**
 * First step to an order: dishes, delivery or pickup, time, points and voucher. Also used to place an earlier
 * order again. The second step is `FoodCheckout`.
 */
export function ConfirmOrderV2() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false } = useParams('ConfirmOrder');
  const { data, isError, isFetching, refetch } = useGetOrderDetailsQuery(id);
  // After a failed reload the order may have changed.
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
