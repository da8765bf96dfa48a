import { StyleSheet } from 'react-native';
import noRewards from '@/assets/visuals/noRewards.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { EmptyState } from '@/core/ui/EmptyState';
import { PagedList } from '@/core/ui/PagedList';
import { useGetRewardHistoryQuery } from '../../rewardsApi';
import { RewardCard } from './RewardCard';
import { RewardCardSkeleton } from './RewardCardSkeleton';

export const Received = () => <RewardList type="received" />;
export const Spent = () => <RewardList type="spent" />;

function RewardList({ type }: { type: 'received' | 'spent' }) {
  const t = useTranslate();
  const userId = useUserId();
  return (
    <PagedList
      query={useGetRewardHistoryQuery(userId, type)}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <RewardCard item={item} />}
      skeleton={<RewardCardSkeleton />}
      empty={<EmptyState picture={noRewards} title={t('rewards.emptyMessage')} />}
      errorText={t(`rewards.error.${type}Title`)}
      retryText={t('rewards.error.retry')}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
