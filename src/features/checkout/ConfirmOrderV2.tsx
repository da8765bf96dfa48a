import { useEffect, useEffectEvent } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { Confirmation } from './components/confirm/Confirmation';
import { useEarlierTime } from './components/delivery/useEarlierTime';
import { useGetOrderDetailsQuery, useReloadOfChanges } from './orderDetailsApi';
import { useCartEnd } from './useCartEnd';
import { useCheckout } from './useCheckout';

const NO_CART = { data: null, error: null };

/**
 * First step to an order: dishes, delivery or pickup, time, points and voucher. Also used to place an earlier
 * order again. The second step is `FoodCheckout`.
 */
export function ConfirmOrderV2() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id, reOrder = false } = useParams('ConfirmOrder');
  const query = useGetOrderDetailsQuery(id);
  useReloadOfChanges(id);
  const { placedAs, choose } = useCheckout();
  const placedId = useCartEnd(reOrder ? NO_CART : query, { placedAs });
  const canOpen = useEarlierTime(reOrder ? query.data : null);

  // Opened anew, this page is gone from below a payment page further down (see `pageStack`). That one would no longer
  // hear of changes to the cart, so it closes too.
  const closePayment = useEffectEvent(() => choose({ confirmedDishes: null }));
  useEffect(() => {
    closePayment();
  }, []);

  return (
    <Container>
      <Header heading={t('confirmOrder.header.title')} showBackIcon onBackPress={navigation.goBack} />
      <Loaded
        query={query}
        // An earlier order does not change, and what was chosen for the new one stays.
        mustBeCurrent={!reOrder}
        failed={t('confirmOrder.loading.error')}
        retryText={t('confirmOrder.loading.retry')}
      >
        {(order) =>
          !placedId &&
          (canOpen ? (
            <Confirmation key={id} order={order} reload={query.refetch} isReloading={query.isFetching} />
          ) : (
            <ActivityLoaderAnimation />
          ))
        }
      </Loaded>
    </Container>
  );
}
