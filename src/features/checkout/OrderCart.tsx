import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { useAppNavigation } from '@/core/utils/routes';
import { Cart } from './Cart';

/** The list of carts as a screen of its own. */
export function OrderCart() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header heading={t('orders.tabs.cart')} showBackIcon onBackPress={navigation.goBack} />
      <Cart />
    </Container>
  );
}
