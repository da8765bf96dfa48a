import { useQuery } from '@tanstack/react-query';
import { Refusal } from '@/core/api/Refusal';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Loaded } from '@/core/ui/Loaded';
import { Press } from '@/core/ui/Press';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useGetCheckLocalOrderExistQuery } from '@/features/restaurant/localOrderApi';
import { useGetCartItemsQuery } from './cartsApi';
import { Basket } from './components/basket/Basket';
import { orderDetailsQuery } from './orderDetailsApi';
import { useCartEnd } from './useCartEnd';

/** One cart: the dishes that the customer has chosen at one restaurant. */
export function CartBasket() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { orderId, restaurantId } = useParams('MyCart');
  const query = useGetCartItemsQuery(orderId);
  const { data: cart, isSuccess } = useGetCheckLocalOrderExistQuery(restaurantId);
  const isGone = query.error instanceof Refusal || (isSuccess && cart?.id !== orderId);
  useCartEnd(useQuery({ ...orderDetailsQuery(orderId), enabled: isGone }), { lines: query.data });

  return (
    <Container>
      <Header
        heading={t('cart.myCart')}
        RightComponent={
          <Press aria-label="Close" hitSlop={10} onPress={navigation.goBack}>
            <Icon name="close" size={24} color={colors.muted} />
          </Press>
        }
      />
      <Loaded query={query} failed={t('cart.failedToLoad')} retryText={t('common.tapToRetry')}>
        {(lines) => <Basket stored={lines} reload={query.refetch} />}
      </Loaded>
    </Container>
  );
}
