import { StyleSheet } from 'react-native';
import noParcels from '@/assets/visuals/noParcels.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { EmptyState } from '@/core/ui/EmptyState';
import { PagedList } from '@/core/ui/PagedList';
import { ExpressOnDemandOrderCard } from '@/features/orders/ExpressOnDemandOrderCard';
import { useGetExpressOrdersQuery } from '../parcelOrdersApi';
import { ExpressOnDemandOrderCardSkeleton } from './ExpressOnDemandOrderCardSkeleton';

type Props = { status: 'on-going' | 'history'; errorText: string };

export function ParcelList({ status, errorText }: Props) {
  const t = useTranslate();
  const query = useGetExpressOrdersQuery(useUserId(), status);
  return (
    <PagedList
      query={query}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ExpressOnDemandOrderCard order={item} />}
      skeleton={<ExpressOnDemandOrderCardSkeleton />}
      empty={<EmptyState picture={noParcels} title={t('expressOrders.noRecords')} />}
      errorText={errorText}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
