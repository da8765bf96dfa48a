/*
 * Puts two order lists side by side as pages, one for parcels under way and one for the past. Both
 * use the same list component and differ in status and texts.
 */
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedPages } from '@/core/ui/SegmentedPages';
import { useAppNavigation } from '@/core/utils/routes';
import { RuvoTandleOrderList } from './components/orders/RuvoTandleOrderList';

/** The parcels that the customer sends through a collection point, on their way and collected. */
export function RuvoTandleOrders() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The status is a key and not a text for display. The payment screen queries orders with the
  // same hyphenated spelling, so keep the two alike.
  const ongoing = (
    <RuvoTandleOrderList
      status="on-going"
      errorText={t('ruvoTandle.orders.failedToLoad')}
      retryText={t('ruvoTandle.orders.tapToRetry')}
    />
  );
  const history = (
    <RuvoTandleOrderList status="history" errorText="Failed to load orders" retryText="Tap to retry" />
  );
  return (
    <Container>
      <Header heading={t('ruvoTandle.orders.heading')} showBackIcon onBackPress={navigation.goBack} />
      <SegmentedPages
        pages={[
          { title: t('ruvoTandle.orders.ongoing'), content: ongoing },
          { title: t('ruvoTandle.orders.history'), content: history },
        ]}
      />
    </Container>
  );
}
