/*
 * Shows the food tags as chips to tap, above the general search placeholder. The tags come from a
 * cached query; a tap hands the tag's name to `onSearch`, and the parent decides what to do with
 * it. Grey chips hold the place during the first load.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetFoodTagsQuery } from '../../restaurantsApi';
import { SearchPlaceholder } from '../../SearchPlaceholder';

/**
 * The widths differ so that the row looks like real words. They also serve as React keys, so no
 * width may occur twice.
 */
const PLACEHOLDER_WIDTHS = [64, 88, 76, 84, 60, 72, 92, 80];

export function PopularSearches({ onSearch }: { onSearch: (text: string) => void }) {
  // While loading and after a failure `tags` is empty, so the heading and the placeholder below
  // still show.
  const { data: tags = [], isLoading } = useGetFoodTagsQuery();
  return (
    <ScreenScroll
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <SectionTitle title="Popular Searches" />
      <View style={styles.chips}>
        {isLoading &&
          PLACEHOLDER_WIDTHS.map((width) => <Skeleton key={width} style={[styles.chip, { width }]} />)}
        {tags.map(({ id, name }) => (
          <Press key={id} onPress={() => onSearch(name)} style={styles.chip}>
            <CustomText style={styles.name}>{name}</CustomText>
          </Press>
        ))}
      </View>
      <SearchPlaceholder />
    </ScreenScroll>
  );
}

/**
 * Placeholders and real chips share `chip` with its fixed height, so a row keeps its height when
 * the names arrive.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: 16 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    height: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    backgroundColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  name: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
