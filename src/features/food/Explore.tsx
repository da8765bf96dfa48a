/*
 * Builds a restaurant page from three location-based queries: nearby restaurants, banners and top
 * restaurants. The user id and the coordinates go into all three, while the chosen type narrows
 * only the nearby list. Everything above that list is passed to the feed as its header, and each
 * part of it shows its own skeleton while loading.
 */
import { StyleSheet, View } from 'react-native';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { useTranslate } from '@/core/i18n/useTranslate';
import { GUEST_ID } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { CartButton } from '@/core/ui/header/CartButton';
import { SearchButton } from '@/core/ui/header/SearchButton';
import { PanelPage } from '@/core/ui/PanelPage';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useAppNavigation } from '@/core/utils/routes';
import { useStateOf } from '@/core/utils/useStateOf';
import { GuestBanner } from '@/features/auth/GuestBanner';
import { Banners, BannersSkeleton } from './components/Banners';
import { Categories } from './components/Categories';
import { EmptyExplore } from './components/EmptyExplore';
import { ExploreSkeleton } from './components/ExploreSkeleton';
import { BestRestaurants, BestRestaurantsSkeleton } from './components/restaurants/BestRestaurants';
import { RestaurantFeed } from './components/restaurants/RestaurantFeed';
import { useGetNearbyBanners, useGetNearbyRestaurants, useGetTopRestaurants } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/**
 * Restaurants near the delivery address, with banners, weekly highlights and a choice of restaurant types.
 * Opened by the favourites when there are none; the food area itself starts with `ExploreRestaurantV2`.
 */
export function Explore() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  // The types come from the store, not from a query of this page, so they have no loading state
  // here.
  const types = useAppSelector(({ categories }) => categories.categories);
  const coordinates = useCoordinates();
  // A new location resets the chosen type.
  const [categoryId, setCategoryId] = useStateOf<number | null>([coordinates], () => null);

  // A `categoryId` of null stands for no chosen type.
  const nearby = useGetNearbyRestaurants({ userId, categoryId, ...coordinates });
  const banners = useGetNearbyBanners({ userId, ...coordinates });
  const best = useGetTopRestaurants({ userId, ...coordinates });

  // Clears the chosen type as well, so a refresh leads back to the unfiltered list.
  function refresh() {
    setCategoryId(null);
    // Invalidation matches by the start of the key, so it reaches every cached query below
    // `nearRestaurants`, whichever type or place it was for. Those in use are fetched again.
    const all = queryClient.invalidateQueries({ queryKey: cacheKeys.nearRestaurants });
    // The promise settles with both parts, so a caller that waits for it sees the end of the whole
    // refresh.
    return Promise.all([all, best.refetch()]);
  }

  // The full skeleton is only for loading without a chosen type. After a type is tapped, the feed
  // stays in place, and with it the row of types, so the customer can still change the choice.
  // `EmptyExplore` is likewise left out then, because an empty result for one type does not mean
  // that nothing is nearby.
  return (
    <PanelPage
      header={
        <>
          <HomeHeader buttons={<CartButton />} />
          <SearchButton
            label={t('explore.searchPlaceholder')}
            onPress={() => navigation.navigate('Search')}
          />
        </>
      }
    >
      {nearby.isLoading && !categoryId ? (
        <ExploreSkeleton />
      ) : (
        <RestaurantFeed
          nearby={nearby}
          onRefresh={refresh}
          empty={categoryId ? undefined : <EmptyExplore />}
          header={
            <>
              {banners.isLoading ? <BannersSkeleton /> : <Banners banners={banners.data ?? []} />}
              {userId === GUEST_ID && <GuestBanner />}
              {best.isLoading && <BestRestaurantsSkeleton />}
              {best.data && best.data.length > 0 && <BestRestaurants bestRestaurants={best.data} />}
              <Categories
                categories={types}
                selectedCategoryId={categoryId}
                onSelectCategory={setCategoryId}
              />
              <View style={styles.title}>
                <SectionTitle title={t('explore.nearbyRestaurants')} />
              </View>
            </>
          }
        />
      )}
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
});
