/*
 * Shows the number of results and a menu for choosing their order. Nothing is sorted here: a
 * choice is reported as a position in the table of options, and the parent looks up the comparison
 * there and applies it. The parent also holds whether the menu is open.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { byPrice, byPriceFalling, byRating, byReviews } from '../productRules';

/**
 * The position is what gets passed around, so moving an entry changes what a held number means.
 * "Relevance" has no comparison: leave the products in the order they came, since a bare `sort()`
 * would compare them as strings. `as const` keeps the icon names as literals for `Icon`.
 */
export const SORT_OPTIONS = [
  { label: 'Relevance', icon: 'sort', order: undefined },
  { label: 'Price: Low – High', icon: 'sort-ascending', order: byPrice },
  { label: 'Price: High – Low', icon: 'sort-descending', order: byPriceFalling },
  { label: 'Top Rated', icon: 'star-outline', order: byRating },
  { label: 'Most Reviews', icon: 'comment-text-multiple-outline', order: byReviews },
] as const;

type Props = {
  count: number;
  /** A position in `SORT_OPTIONS`. */
  sorting: number;
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Reports the choice and nothing more; closing the menu is up to the parent. Tapping the option
   * already chosen calls it as well.
   */
  onSort: (sorting: number) => void;
};

/** Above the results: how many there are, and a menu to sort them. */
export function ResultsBar({ count, sorting, isOpen, onToggle, onSort }: Props) {
  // Only a count of 1 drops the "s", so 0 reads "0 results". The menu is part of the normal layout
  // and pushes down what follows instead of covering it.
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <CustomText style={styles.count}>{`${count} result${count === 1 ? '' : 's'}`}</CustomText>
        <Press aria-expanded={isOpen} hitSlop={8} onPress={onToggle} style={styles.button}>
          <Icon name="sort-variant" size={17} color={colors.primary} />
          <CustomText style={styles.buttonText}>{SORT_OPTIONS[sorting].label}</CustomText>
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={17} color={colors.primary} />
        </Press>
      </View>
      {isOpen && (
        <View style={styles.menu}>
          {SORT_OPTIONS.map(({ label, icon }, index) => {
            // Marks the one option in use, which gets the primary colour, the tinted ground and
            // the check.
            const isChosen = index === sorting;
            const color = isChosen ? colors.primary : colors.textMain;
            return (
              <Press
                key={label}
                aria-selected={isChosen}
                onPress={() => onSort(index)}
                style={[styles.option, isChosen && styles.chosen]}
              >
                <Icon name={icon} size={18} color={color} />
                <CustomText style={[styles.optionText, { color }]}>{label}</CustomText>
                {isChosen && <Icon name="check" size={18} color={color} />}
              </Press>
            );
          })}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { padding: 16, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { color: colors.textMuted, fontSize: fontSizes.sm },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  buttonText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  menu: {
    overflow: 'hidden',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius.xl,
  },
  option: { paddingHorizontal: 14, paddingVertical: 12, flexDirection: 'row', alignItems: 'center', gap: 10 },
  chosen: { backgroundColor: colors.surface },
  optionText: { flex: 1, fontSize: fontSizes.base },
});
