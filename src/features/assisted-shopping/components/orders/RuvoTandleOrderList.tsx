import { StyleSheet } from 'react-native';
import noParcels from '@/assets/visuals/noParcels.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { EmptyState } from '@/core/ui/EmptyState';
import { PagedList } from '@/core/ui/PagedList';
import { useGetRuvoTandleOrdersQuery } from '../../ordersApi';
import type { RuvoTandleOrderFilter } from '../../types';
import { RuvoTandleOrderCard } from './RuvoTandleOrderCard';
import { RuvoTandleOrderCardSkeleton } from './RuvoTandleOrderCardSkeleton';

type Props = { status: RuvoTandleOrderFilter; errorText: string; retryText: string };

export function RuvoTandleOrderList({ status, errorText, retryText }: Props) {
  const t = useTranslate();
  const query = useGetRuvoTandleOrdersQuery(status);
  return (
    <PagedList
      query={query}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RuvoTandleOrderCard order={item} />}
      skeleton={<RuvoTandleOrderCardSkeleton />}
      empty={<EmptyState picture={noParcels} title={t('ruvoTandle.orders.noOrders')} />}
      errorText={errorText}
      retryText={retryText}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
