import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { Container } from '@/core/ui/Container';
import { SearchBar } from '@/core/ui/SearchBar';
import { SimpleActivityLoaderAnimation } from '@/core/ui/SimpleActivityLoaderAnimation';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useSearchText } from '@/core/utils/useSearchText';
import { EmptySearch } from './components/search/EmptySearch';
import { PopularSearches } from './components/search/PopularSearches';
import { SearchResults } from './components/search/SearchResults';
import { SHORTEST_SEARCH, useGetNearbyRestaurantsAandMenus } from './components/search/searchApi';
import { SearchPlaceholder } from './SearchPlaceholder';

/** Searches restaurants and dishes nearby, or with `restaurantId` the dishes of one restaurant. */
export function Search() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { restaurantId } = useParams('Search');
  const user = useAppSelector(({ auth }) => auth.user);
  const lat = useAppSelector(({ auth }) => auth.lat);
  const lng = useAppSelector(({ auth }) => auth.lng);

  const { text, searchText, searchNow, changeText } = useSearchText();
  useFocusEffect(useCallback(() => searchNow(''), [searchNow]));

  const { data, isLoading } = useGetNearbyRestaurantsAandMenus({
    userId: user?.id,
    cityId: user?.cityId,
    restId: restaurantId,
    searchText,
    lat,
    lng,
  });

  function cancel() {
    searchNow('');
    navigation.goBack();
  }

  function renderBody(): ReactNode {
    if (text === '') return <PopularSearches onSearch={searchNow} />;
    if (isLoading) return <SimpleActivityLoaderAnimation />;
    if (searchText === '') return <SearchPlaceholder />;
    if (data && data.restaurants.length + data.menus.length > 0) return <SearchResults results={data} />;
    return searchText.length >= SHORTEST_SEARCH ? <EmptySearch /> : null;
  }

  return (
    <Container>
      <SearchBar
        autoFocus
        placeholder={t('globalSearch.placeholder')}
        value={text}
        onChangeText={changeText}
        cancel={{ label: t('globalSearch.cancel'), onPress: cancel }}
      />
      <View style={styles.body}>{renderBody()}</View>
    </Container>
  );
}

const styles = StyleSheet.create({
  // Clips the picture for empty results, which is larger than this area and would catch taps on the search
  // bar.
  body: { flex: 1, marginTop: 12, overflow: 'hidden' },
});
