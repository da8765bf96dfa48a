import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedPages } from '@/core/ui/SegmentedPages';
import { useAppNavigation } from '@/core/utils/routes';
import { ParcelList } from './components/ParcelList';

/** The parcel orders, as a tab of the express area and as a page of its own. */
export function ExpressOrders() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <Container>
      <Header heading={t('orders.header')} showBackIcon onBackPress={navigation.goBack} />
      <SegmentedPages
        lazy
        pages={[
          {
            title: t('expressOrders.upcoming'),
            content: <ParcelList status="on-going" errorText="Failed to load upcoming orders" />,
          },
          {
            title: t('expressOrders.completed'),
            content: <ParcelList status="history" errorText="Failed to load completed orders" />,
          },
        ]}
      />
    </Container>
  );
}
