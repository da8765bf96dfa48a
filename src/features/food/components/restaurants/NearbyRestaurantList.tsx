import { type ReactNode, useState } from 'react';
import noRestaurants from '@/assets/visuals/noRestaurants.webp';
import { useAppSelector } from '@/core/store/store';
import { CategorySelectionDialog } from '@/core/ui/CategorySelectionDialog';
import { EmptyState } from '@/core/ui/EmptyState';
import { type Coordinates, useGetNearbyRestaurants } from '../../restaurantsApi';
import { type NearbyFilter, NearbyFilterChips } from './NearbyFilterChips';
import { type NearbySort, nearbySortOptions } from './nearbySorts';
import { RestaurantFeed } from './RestaurantFeed';

type Props = {
  coordinates: Coordinates;
  /** A food tag. */
  selectedCategoryId?: number;
  /** Reloads what `children` show, when the page is pulled down. */
  onRefresh: () => Promise<unknown>;
  /** Shown above the filters. */
  children: ReactNode;
};

/** Nearby restaurants to sort and filter. */
export function NearbyRestaurantList({ coordinates, selectedCategoryId, onRefresh, children }: Props) {
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const [isSorting, setIsSorting] = useState(false);
  const [sort, setSort] = useState<NearbySort>('default');
  const [filters, setFilters] = useState({ freeDelivery: false, offers: false });
  const { name: sortName } = nearbySortOptions.find(({ id }) => id === sort) ?? nearbySortOptions[0];
  const nearby = useGetNearbyRestaurants({
    userId,
    tagId: selectedCategoryId,
    sort: sort === 'default' ? null : sort,
    ...filters,
    ...coordinates,
  });

  const toggle = (filter: NearbyFilter) => setFilters((now) => ({ ...now, [filter]: !now[filter] }));

  return (
    <>
      <RestaurantFeed
        nearby={nearby}
        onRefresh={() => Promise.all([nearby.refetch(), onRefresh()])}
        header={
          <>
            {children}
            <NearbyFilterChips
              sortName={sort === 'default' ? undefined : sortName}
              filters={filters}
              onSort={() => setIsSorting(true)}
              onToggle={toggle}
            />
          </>
        }
        empty={
          <EmptyState
            picture={noRestaurants}
            title="No Restaurants Found"
            text="No restaurants match your current search criteria. Please try adjusting your filters, selecting a different category, or updating your location."
          />
        }
      />
      <CategorySelectionDialog
        visible={isSorting}
        title="Sort by"
        categories={nearbySortOptions}
        selectedCategory={sortName}
        onCategorySelected={({ id }) => setSort(id)}
        onClose={() => setIsSorting(false)}
      />
    </>
  );
}
