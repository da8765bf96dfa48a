import { apiEndpoints } from '@/core/api/endpoints';
import { setCategories } from '@/core/store/categoriesSlice';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';

/** Loads the restaurant types. Without them the food area still works, so a failure is only noted. */
export async function fetchAndStoreCategories(): Promise<void> {
  try {
    const { data } = await apiEndpoints.restaurant.getRestaurantTypes();
    if (data?.records) store.dispatch(setCategories(data.records));
  } catch (error) {
    print('Failed to fetch categories:', error);
  }
}
