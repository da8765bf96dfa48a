import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAppNavigation } from '@/core/utils/routes';
import { OrderPages } from './components/lists/OrderPages';

/** The lists of orders as a page of its own, opened from the profile. `Orders` is the same as a tab. */
export function MyOrders() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header heading={t('myOrders.header')} showBackIcon onBackPress={navigation.goBack} />
      <OrderPages
        titles={{
          ongoing: t('myOrders.tabs.ongoing'),
          history: t('myOrders.tabs.history'),
          cart: t('myOrders.tabs.cart'),
        }}
        first="history"
      />
    </Container>
  );
}
