/*
 * Shows the current user's paid bills and top-ups as a list of cards. The screen holds no state of
 * its own: it hands the whole query to `PagedList`, together with the card for one entry and what
 * to show when the list is empty or fails to load.
 */
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { PagedList } from '@/core/ui/PagedList';
import { useAppNavigation } from '@/core/utils/routes';
import { useGetBillingAndTopupHistoryQuery } from './billsApi';
import { BillingAndTopupHistoryCard } from './components/history/BillingAndTopupHistoryCard';

/** All bills and top-ups that the customer has paid. */
export function BillingAndTopupHistory() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  // The user's id is the argument of the query, so the list belongs to whoever is signed in.
  const query = useGetBillingAndTopupHistoryQuery(useUserId());
  // The ids are turned into text because list keys have to be strings.
  return (
    <Container>
      <Header heading={t('billingTopup.header')} showBackIcon onBackPress={navigation.goBack} />
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <BillingAndTopupHistoryCard transaction={item} />}
        empty={<EmptyState picture="receipt-text-outline" title={t('billingTopup.empty')} />}
        errorText={t('billingTopup.errorMessage')}
        retryText={t('billingTopup.retry')}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ list: { padding: 16 } });
