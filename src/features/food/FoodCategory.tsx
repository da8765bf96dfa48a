import { useEffect, useState } from 'react';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { FoodTagRail } from './components/FoodTagRail';
import { NearbyRestaurantList } from './components/restaurants/NearbyRestaurantList';
import { useGetFoodTagsQuery } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/** Nearby restaurants, filtered by a food tag. */
export function FoodCategory() {
  const { categoryId } = useParams('FoodCategory');
  const [selectedId, setSelectedId] = useState(categoryId);
  const coordinates = useCoordinates();
  const tags = useGetFoodTagsQuery();

  useEffect(() => {
    if (categoryId) setSelectedId(categoryId);
  }, [categoryId]);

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
