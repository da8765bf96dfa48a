import { get } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { setCategories } from '@/core/store/categoriesSlice';
import type { RestaurantType } from '@/core/store/records';
import { store } from '@/core/store/store';
import { print } from '@/core/utils/print';

/** Loads the restaurant types into the store. The food area also works without them. */
export async function fetchAndStoreCategories(): Promise<void> {
  try {
    const { data } = await get<PagedRecords<RestaurantType>>('/restType/getAllRestType/20/1');
    if (data?.records) store.dispatch(setCategories(data.records));
  } catch (error) {
    print('Failed to fetch categories:', error);
  }
}
