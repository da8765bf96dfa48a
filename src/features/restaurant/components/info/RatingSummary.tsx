/*
 * Draws the average rating next to a group of chips that filter the reviews. It holds no state:
 * the parent passes in the active filter, and a press only reports the chosen one through
 * onFilterPress. One local function builds the chips for all, with photo and one to five stars, so
 * they share their look and their accessibility. Without a summary the chips still work and just
 * lack their counts.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { StarRating } from '@/core/ui/StarRating';
import type { RatingFilter } from '../../reviewsApi';
import type { RestaurantRatingSummary } from '../../types';

type Props = {
  /**
   * Null and undefined are treated alike: the figure stays blank and the average is drawn as 0
   * stars.
   */
  ratingSummary: RestaurantRatingSummary | null | undefined;
  activeFilter: RatingFilter;
  onFilterPress: (filter: RatingFilter) => void;
};

/**
 * Links each star filter to the field of the summary that holds its count. The const assertion
 * keeps the literal types, which lets the name index the summary and the number pass as a filter.
 */
const stars = [
  [5, 'five'],
  [4, 'four'],
  [3, 'three'],
  [2, 'two'],
  [1, 'one'],
] as const;

export function RatingSummary({ ratingSummary, activeFilter, onFilterPress }: Props) {
  // The active chip is found by strict equality, which keeps null (all reviews) apart from 0 (with
  // photo). When a picture is given it replaces the visible label, but the label is still read out
  // by screen readers.
  const chip = (filter: RatingFilter, label: string, count: number | undefined, picture?: ReactNode) => (
    <Press
      key={filter}
      role="radio"
      aria-label={`${label} (${shortCount(count)})`}
      aria-checked={filter === activeFilter}
      onPress={() => onFilterPress(filter)}
      style={[styles.chip, filter === activeFilter && styles.activeChip]}
    >
      {picture ?? <CustomText style={styles.chipText}>{label}</CustomText>}
      <CustomText style={styles.chipText}>({shortCount(count)})</CustomText>
    </Press>
  );

  return (
    <View style={styles.summary}>
      <View style={styles.average}>
        <CustomText style={styles.caption}>RATING</CustomText>
        <CustomText style={styles.figure}>{ratingSummary?.average_rating?.toFixed(1)}</CustomText>
        <StarRating rating={ratingSummary?.average_rating ?? 0} starSize={14} />
      </View>
      <View role="radiogroup" style={styles.chips}>
        {chip(null, 'ALL', ratingSummary?.total_ratings)}
        {chip(0, 'WITH PHOTO', ratingSummary?.withImages)}
        {stars.map(([count, name]) =>
          chip(count, `${count} stars`, ratingSummary?.[name], <Stars count={count} />),
        )}
      </View>
    </View>
  );
}

/**
 * Takes the first entries of a fixed list, so a count of 3 gives the stars 1, 2 and 3.
 */
function Stars({ count }: { count: number }) {
  return (
    <View style={styles.stars}>
      {[1, 2, 3, 4, 5].slice(0, count).map((star) => (
        <Icon key={star} name="star" size={14} color={colors.ratingStar} />
      ))}
    </View>
  );
}

/**
 * Keeps the chips narrow: 999 stays "999", 1000 becomes "+999", and 0 is shown as "0". An unknown
 * count gives an empty text.
 */
function shortCount(count: number | undefined): string {
  if (count === undefined) return '';
  return count > 999 ? '+999' : String(count);
}

const styles = StyleSheet.create({
  summary: {
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  average: { alignItems: 'center', gap: 4 },
  caption: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  figure: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['4xl'] },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  activeChip: { backgroundColor: `${colors.primary}1A`, borderColor: colors.primary },
  chipText: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xs },
  stars: { flexDirection: 'row' },
});
