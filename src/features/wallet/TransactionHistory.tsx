import { useState } from 'react';
import { StyleSheet } from 'react-native';
import noTransactions from '@/assets/visuals/noTransactions.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { EmptyState } from '@/core/ui/EmptyState';
import { Header } from '@/core/ui/Header';
import { ListFilters, type Period } from '@/core/ui/ListFilters';
import { PagedList } from '@/core/ui/PagedList';
import { WALLET_ID } from '@/core/utils/paymentMethods';
import { useAppNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { useToday } from '@/core/utils/useToday';
import { TransactionCard } from './components/transactions/TransactionCard';
import { TransactionCardSkeleton } from './components/transactions/TransactionCardSkeleton';
import { type TransactionType, useGetTransactionLogsQuery } from './transactionsApi';

/** All transactions of the wallet. */
export function TransactionHistory() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const [type, setType] = useState<TransactionType>('all');
  const today = useToday();
  const [chosenPeriod, setPeriod] = useState<Period | null>(null);
  const period = chosenPeriod ?? twoWeeksBefore(today);
  const query = useGetTransactionLogsQuery({
    user_id: userId,
    start_date: formatDate(period.start, 'yyyy-MM-dd'),
    end_date: formatDate(period.end, 'yyyy-MM-dd'),
    // This lists every transaction.
    payment_method_id: WALLET_ID,
    transaction_type: type,
  });

  return (
    <Container>
      <Header heading={t('transactionHistory.title')} showBackIcon onBackPress={navigation.goBack} />
      <ListFilters
        title={t('transactionHistory.statusFilter.status')}
        options={[
          { id: '1', label: t('transactionHistory.statusFilter.all'), value: 'all' },
          { id: '2', label: t('transactionHistory.statusFilter.credit'), value: 'credit' },
          { id: '3', label: t('transactionHistory.statusFilter.debit'), value: 'debit' },
        ]}
        value={type}
        onValueChange={setType}
        period={period}
        onPeriodChange={setPeriod}
      />
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <TransactionCard transaction={item} />}
        skeleton={<TransactionCardSkeleton />}
        empty={<EmptyState picture={noTransactions} title={t('transactionHistory.noTransactions')} />}
        errorText={t('transactionHistory.errorMessage')}
        retryText={t('transactionHistory.retry')}
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

function twoWeeksBefore(today: number): Period {
  const start = new Date(today);
  start.setDate(start.getDate() - 14);
  return { start, end: new Date(today) };
}

const styles = StyleSheet.create({ list: { paddingTop: 4 } });
