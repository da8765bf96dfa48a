import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { isBruneiCountry } from '@/core/utils/appCountry';
import { OrderPages } from './components/lists/OrderPages';

/**
 * The lists of orders as a tab, of the app and of the food area. It opens with the first list that is not
 * empty.
 */
export function Orders() {
  const t = useTranslate();
  const hasCarts = useAppSelector(({ auth }) => !isBruneiCountry(auth.appCountryCode));
  const hasOngoing = useAppSelector(({ auth }) => (auth.user?.onGoingOrdersCount ?? 0) > 0);

  return (
    <Container>
      <Header heading={t('orders.header')} />
      <OrderPages
        titles={{
          ongoing: t('orders.tabs.ongoing'),
          history: t('orders.tabs.history'),
          ...(hasCarts && { cart: t('orders.tabs.cart') }),
        }}
        first={hasOngoing ? 'ongoing' : hasCarts ? 'cart' : 'history'}
      />
    </Container>
  );
}
