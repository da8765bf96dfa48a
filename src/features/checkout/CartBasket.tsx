import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useGetCartItemsQuery } from './cartsApi';
import { Basket } from './components/basket/Basket';

/** One cart: the dishes that the customer has chosen at one restaurant. */
export function CartBasket() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { orderId } = useParams('MyCart');
  const { data: lines, isFetching, refetch } = useGetCartItemsQuery(orderId);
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
      {lines && <Basket stored={lines} reload={refetch} />}
      {!lines && isFetching && <ActivityLoaderAnimation />}
      {!lines && !isFetching && <ErrorState message={t('cart.failedToLoad')} onRetry={refetch} />}
    </Container>
  );
}
