/*
 * Lets the customer choose a provider on one of two pages, phone or utility bills, and opens the
 * matching order screen. Both pages are the same list with another filter.
 */
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { SegmentedPages } from '@/core/ui/SegmentedPages';
import { useAppNavigation } from '@/core/utils/routes';
import { ProviderList } from './components/choice/ProviderList';

/** Whose bill is to be paid. */
export function Bill() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The chosen product becomes the parameters of the order screen, so `subType` and `screen` have
  // to belong together: a wrong pair would offer providers of one kind and open the order of the
  // other.
  const providers = (subType: string, screen: 'PhoneBillOrder' | 'UtilityBillOrder') => (
    <ProviderList
      filter={{ type: 'bill', subType }}
      isGameTopup={false}
      errorText="Failed to load providers"
      onOpen={(product) => navigation.navigate(screen, product)}
    />
  );
  return (
    <Container>
      <Header heading={t('bill.chooseProvider')} showBackIcon onBackPress={navigation.goBack} />
      <SegmentedPages
        pages={[
          { title: t('bill.phoneBill'), content: providers('phone', 'PhoneBillOrder') },
          { title: t('bill.utilityBill'), content: providers('utility', 'UtilityBillOrder') },
        ]}
      />
    </Container>
  );
}
