import { useAppSelector } from '@/core/store/store';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { CartButton } from '@/core/ui/header/CartButton';
import { PanelPage } from '@/core/ui/PanelPage';
import { useAppNavigation } from '@/core/utils/routes';
import { Banners, BannersSkeleton } from './components/Banners';
import { Categories, CategoriesSkeleton } from './components/Categories';
import { NearbyRestaurantList } from './components/restaurants/NearbyRestaurantList';
import { useGetFoodTagsQuery, useGetNearbyBanners } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/**
 * The first tab of the food area: food tags, banners, and nearby restaurants to sort and filter. `Explore` is
 * a page of its own, with weekly highlights and restaurant types.
 */
export function ExploreRestaurantV2() {
  const navigation = useAppNavigation();
  const userId = useAppSelector(({ auth }) => auth.user?.id);
  const coordinates = useCoordinates();
  const tags = useGetFoodTagsQuery();
  const banners = useGetNearbyBanners({ userId, ...coordinates });

  return (
    <PanelPage header={<HomeHeader buttons={<CartButton />} />}>
      <NearbyRestaurantList coordinates={coordinates} onRefresh={banners.refetch}>
        {tags.isLoading ? (
          <CategoriesSkeleton />
        ) : (
          <Categories
            categories={tags.data ?? []}
            onSelectCategory={(categoryId) => navigation.navigate('FoodCategory', { categoryId })}
          />
        )}
        {banners.isLoading ? <BannersSkeleton /> : <Banners banners={banners.data ?? []} />}
      </NearbyRestaurantList>
    </PanelPage>
  );
}
