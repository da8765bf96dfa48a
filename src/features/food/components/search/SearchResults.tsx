/*
 * Puts both kinds of search hits into one scrolling list, restaurants first and dishes after them.
 * Headers and hits become rows of a single array, told apart by `type`, which also picks what
 * `renderRow` draws.
 */
import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslate } from '@/core/i18n/useTranslate';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { FoodSearchResults } from '../../types';
import { RestMenuCard, type SearchRow } from './RestMenuCard';

type Row = SearchRow | { type: 'header'; title: string };

export function SearchResults({ results: { restaurants, menus } }: { results: FoodSearchResults }) {
  const t = useTranslate();
  const { bottom } = useSafeAreaInsets();
  // A header is added only when hits follow it: two restaurants and no dishes give three rows, and
  // no hits at all give an empty list.
  const rows: Row[] = [];
  if (restaurants.length > 0) rows.push({ type: 'header', title: t('globalSearch.restaurants') });
  rows.push(...restaurants.map((hit) => ({ type: 'restaurant' as const, ...hit })));
  if (menus.length > 0) rows.push({ type: 'header', title: t('globalSearch.menuItems') });
  rows.push(...menus.map((hit) => ({ type: 'menu' as const, ...hit })));

  // `getItemType` makes FlashList reuse headers only for headers and cards only for cards. With
  // "handled", a tap on a card opens it at once even while the keyboard is up.
  return (
    <FlashList
      data={rows}
      getItemType={({ type }) => type}
      renderItem={renderRow}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

/**
 * Needs nothing from the component, so it stands outside and remains the same function on each
 * render.
 */
const renderRow = ({ item }: { item: Row }) =>
  item.type === 'header' ? (
    <View style={styles.title}>
      <SectionTitle title={item.title} />
    </View>
  ) : (
    <RestMenuCard menu={item} />
  );

const styles = StyleSheet.create({ title: { paddingHorizontal: 16 } });
