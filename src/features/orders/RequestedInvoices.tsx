import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ListFilters, type Period } from '@/core/ui/ListFilters';
import { PagedList } from '@/core/ui/PagedList';
import { useAppNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { InvoiceCard } from './components/invoice/InvoiceCard';
import { NoOrders } from './components/lists/NoOrders';
import { OrderCardSkeleton } from './components/lists/OrderCardSkeleton';
import { type EinvoiceStatus, useGetEinvoiceRecordsQuery } from './einvoiceApi';

/** The e-invoices that the customer has requested. */
export function RequestedInvoices() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const [status, setStatus] = useState<EinvoiceStatus | 'all'>('all');
  const [period, setPeriod] = useState<Period | null>(null);
  const query = useGetEinvoiceRecordsQuery({
    userId,
    status,
    startDate: period && formatDate(period.start, 'yyyy-MM-dd'),
    endDate: period && formatDate(period.end, 'yyyy-MM-dd'),
  });

  return (
    <Container>
      <Header heading={t('profile.options.eInvoice')} showBackIcon onBackPress={navigation.goBack} />
      {userId !== GUEST_ID && (
        <ListFilters<EinvoiceStatus | 'all'>
          title={t('myOrders.status')}
          options={[
            { id: '1', label: t('profile.invoice.status.all'), value: 'all' },
            { id: '2', label: t('profile.invoice.status.pending'), value: 'pending' },
            { id: '3', label: t('profile.invoice.status.completed'), value: 'uploaded' },
          ]}
          value={status}
          onValueChange={setStatus}
          period={period}
          onPeriodChange={setPeriod}
        />
      )}
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        getItemType={({ orderType }) => orderType}
        renderItem={({ item }) => <InvoiceCard invoice={item} />}
        skeleton={<OrderCardSkeleton />}
        empty={
          <NoOrders
            heading={t('profile.eInvoice.emptyMessage')}
            subtitle={t('profile.eInvoice.emptySubtitle')}
          />
        }
        errorText="Failed to load invoices"
        contentContainerStyle={styles.list}
      />
    </Container>
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
