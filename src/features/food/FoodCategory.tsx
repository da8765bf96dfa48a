import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { useStateOf } from '@/core/utils/useStateOf';
import { FoodTagRail } from './components/FoodTagRail';
import { NearbyRestaurantList } from './components/restaurants/NearbyRestaurantList';
import { useGetFoodTagsQuery } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/** Nearby restaurants, filtered by a food tag. */
export function FoodCategory() {
  const { categoryId } = useParams('FoodCategory');
  const [selectedId, setSelectedId] = useStateOf<number | undefined>([categoryId], () => categoryId);
  const coordinates = useCoordinates();
  const tags = useGetFoodTagsQuery();

  return (
    <PanelPage header={<HomeHeader title="Categories" screen="foodCategory" />}>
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
