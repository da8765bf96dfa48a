/*
 * Turns the text typed into the search page into one of several bodies: popular searches, a
 * loader, results, a hint or a notice that nothing was found. The query runs on `searchText`,
 * while `text` decides whether anything has been typed at all.
 */
import type { ReactNode } from 'react';
import emptySearch from '@/assets/visuals/emptySearch.webp';
import searchIdle from '@/assets/visuals/searchIdle.webp';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { EmptySearch } from '@/core/ui/EmptySearch';
import { PopularSearches } from '@/core/ui/PopularSearches';
import { SearchPage } from '@/core/ui/SearchPage';
import { SearchPlaceholder } from '@/core/ui/SearchPlaceholder';
import { SimpleActivityLoaderAnimation } from '@/core/ui/SimpleActivityLoaderAnimation';
import { useParams } from '@/core/utils/routes';
import { useSearchText } from '@/core/utils/useSearchText';
import { isSearchable } from '@/core/utils/words';
import { SearchResults } from './components/search/SearchResults';
import { useGetNearbyRestaurantsAandMenus } from './components/search/searchApi';
import { useGetFoodTagsQuery } from './restaurantsApi';
import { useCoordinates } from './useCoordinates';

/** Searches restaurants and dishes nearby, or with `restaurantId` the dishes of one restaurant. */
export function Search() {
  const t = useTranslate();
  const { restaurantId } = useParams('Search');
  const user = useAppSelector(({ auth }) => auth.user);
  const coordinates = useCoordinates();

  const tags = useGetFoodTagsQuery();

  const search = useSearchText();
  const { text, searchText, searchNow } = search;
  const { data, isLoading } = useGetNearbyRestaurantsAandMenus({
    userId: user?.id,
    cityId: user?.cityId,
    restId: restaurantId,
    searchText,
    ...coordinates,
  });

  // The order of the checks matters: each one relies on those before it having failed.
  function renderBody(): ReactNode {
    if (text === '') {
      // While the tags load, the texts are undefined and not an empty list, which tells waiting
      // apart from having none.
      return (
        <PopularSearches
          texts={tags.isLoading ? undefined : (tags.data ?? []).map(({ name }) => name)}
          onSearch={searchNow}
        >
          {idle}
        </PopularSearches>
      );
    }
    if (isLoading) return <SimpleActivityLoaderAnimation />;
    // Something is typed, but there is no text to search for yet, so the hint stays.
    if (searchText === '') return idle;
    // One kind of match is enough: no restaurants and 3 dishes make 3, and the results are shown.
    if (data && data.restaurants.length + data.menus.length > 0) return <SearchResults results={data} />;
    // Text that cannot be searched shows nothing, since a "no results" notice would suggest that a
    // search took place.
    if (!isSearchable(searchText)) return null;
    return (
      <EmptySearch
        picture={emptySearch}
        title={t('globalSearch.noResultsTitle')}
        text={t('globalSearch.noResultsMessage')}
      />
    );
  }

  return (
    <SearchPage
      search={search}
      placeholder={t('globalSearch.placeholder')}
      cancelLabel={t('globalSearch.cancel')}
    >
      {renderBody()}
    </SearchPage>
  );
}

/**
 * Built once and used by two branches of `renderBody`. It may stand below `Search` because it is
 * read only when that renders, after the module has loaded.
 */
const idle = (
  <SearchPlaceholder
    title="Search for Food"
    subtitle="Find restaurants, dishes, and menu items. Start typing to see results."
    defaultImage={searchIdle}
  />
);
