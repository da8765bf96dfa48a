/*
 * Shows a rail of food tags above the nearby restaurants. The selected tag lives here and goes to
 * both, so a tap on the rail changes the filter of the list.
 */
import { HomeHeader } from '@/core/ui/HomeHeader';
import { CartButton } from '@/core/ui/header/CartButton';
import { HeaderButton } from '@/core/ui/header/HeaderButton';
import { PanelPage } from '@/core/ui/PanelPage';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useStateOf } from '@/core/utils/useStateOf';
import { FoodTagRail } from './components/FoodTagRail';
import { NearbyRestaurantList } from './components/restaurants/NearbyRestaurantList';
import { useGetFoodTagsQuery } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/** Nearby restaurants, filtered by a food tag. */
export function FoodCategory() {
  const navigation = useAppNavigation();
  const { categoryId } = useParams('FoodCategory');
  // Starts with the tag from the route, and starts over when the route brings another one.
  // Undefined means no filter.
  const [selectedId, setSelectedId] = useStateOf<number | undefined>([categoryId], () => categoryId);
  const coordinates = useCoordinates();
  const tags = useGetFoodTagsQuery();

  // Tapping the selected tag again clears it: with 5 selected, a tap on 5 gives undefined and a
  // tap on 7 gives 7. A refresh also fetches the tags again.
  return (
    <PanelPage
      header={
        <HomeHeader
          title="Categories"
          buttons={
            <>
              <HeaderButton label="Search" icon="magnify" onPress={() => navigation.navigate('Search')} />
              <CartButton />
            </>
          }
        />
      }
    >
      <NearbyRestaurantList
        coordinates={coordinates}
        selectedCategoryId={selectedId}
        onRefresh={tags.refetch}
      >
        <FoodTagRail
          tags={tags.data ?? []}
          selectedId={selectedId}
          onSelect={(id) => setSelectedId(id === selectedId ? undefined : id)}
        />
      </NearbyRestaurantList>
    </PanelPage>
  );
}
