import type { ReactElement } from 'react';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PagedList } from '@/core/ui/PagedList';
import type { useGetNearbyRestaurants } from '../../restaurantsApi';
import type { RestaurantSummary } from '../../types';
import { NearRestaurantCard } from './NearRestaurantCard';
import { NearRestaurantCardSkeleton } from './NearRestaurantCardSkeleton';

type Props = {
  nearby: ReturnType<typeof useGetNearbyRestaurants>;
  /** Everything above the restaurants. It scrolls with them. */
  header: ReactElement;
  /** Shown when there are no restaurants. */
  empty?: ReactElement;
  /** Reloads the page. The spinner turns until it resolves. */
  onRefresh: () => Promise<unknown>;
};

/** A page that ends with nearby restaurants. It is one list, so that only visible cards are mounted. */
export function RestaurantFeed({ nearby, header, empty, onRefresh }: Props) {
  const t = useTranslate();
  return (
    <PagedList
      query={nearby}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderCard}
      header={header}
      skeleton={<NearRestaurantCardSkeleton />}
      empty={empty}
      failed={empty}
      errorText={t('explore.failedToLoad')}
      onRefresh={onRefresh}
      onEndReachedThreshold={0.1}
      showsVerticalScrollIndicator={false}
    />
  );
}

const renderCard = ({ item }: { item: RestaurantSummary }) => <NearRestaurantCard restaurant={item} />;
