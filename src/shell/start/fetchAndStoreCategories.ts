import { apiEndpoints } from '@/core/api/endpoints';
import { setCategories } from '@/core/store/categoriesSlice';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';

/** Loads the restaurant types into the store. The food area also works without them. */
export async function fetchAndStoreCategories(): Promise<void> {
  try {
    const { data } = await apiEndpoints.restaurant.getRestaurantTypes();
    if (data?.records) store.dispatch(setCategories(data.records));
  } catch (error) {
    print('Failed to fetch categories:', error);
  }
}
