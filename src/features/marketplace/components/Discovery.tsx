/*
 * Offers recent and trending searches while the query is blank. The recent terms belong to the
 * parent: this component reports taps and hands back a complete new list when one or all of them
 * are removed. The trending terms are fixed here. The recent section disappears together with its
 * heading once the list is empty.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ignoreTapsForAMoment } from '@/core/ui/WindowTop';

/**
 * Each term serves as both the chip's text and its React key, so the terms must differ from one
 * another.
 */
const TRENDING_SEARCHES = [
  'Wireless Earbuds',
  'Smart Watch',
  'Yoga Mat',
  'Vitamin C Serum',
  'Running Shoes',
  'Laptop Stand',
];

type Props = {
  /** Latest first. */
  recent: string[];
  /**
   * Receives the whole list that replaces the old one, not the term that was removed. Clearing
   * passes an empty list.
   */
  onRecentChange: (recent: string[]) => void;
  /**
   * Called for a recent term, which is in the list already.
   */
  onSearch: (term: string) => void;
  /**
   * Kept apart from onSearch because a trending term may not be among the recent ones: the search
   * screen both searches for it and records it.
   */
  onTrendingSearch: (term: string) => void;
};

/** What the search offers before anything is typed. */
export function Discovery({ recent, onRecentChange, onSearch, onTrendingSearch }: Props) {
  // With "handled", a tap on a term or button works while the keyboard is open. By default, the
  // first tap would merely close the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {recent.length > 0 && (
        <View>
          <View style={styles.heading}>
            <CustomText role="heading" style={styles.title}>
              Recent Searches
            </CustomText>
            <Press hitSlop={8} onPress={() => onRecentChange([])}>
              <CustomText style={styles.clear}>Clear all</CustomText>
            </Press>
          </View>
          {recent.map((term) => (
            <View key={term} style={styles.recent}>
              <Press onPress={() => onSearch(term)} style={styles.term}>
                <Icon name="history" size={18} color={colors.textMuted} />
                <CustomText style={styles.termText}>{term}</CustomText>
              </Press>
              <Press
                aria-label={`Remove ${term}`}
                hitSlop={10}
                onPress={() => {
                  // Comes before the removal, because the rows below then move up. A quick second
                  // tap on the same spot would otherwise hit the next term's remove button.
                  ignoreTapsForAMoment();
                  // Builds a new array and leaves the parent's state untouched. Removing 'Smart
                  // Watch' from 'Smart Watch' and 'Running Shoes' leaves 'Running Shoes'. Terms
                  // are compared exactly, including their case.
                  onRecentChange(recent.filter((other) => other !== term));
                }}
              >
                <Icon name="close" size={16} color={colors.textMuted} />
              </Press>
            </View>
          ))}
        </View>
      )}
      <View>
        <View style={styles.heading}>
          <Icon name="trending-up" size={20} color={colors.primary} />
          <CustomText role="heading" style={styles.title}>
            Trending Now
          </CustomText>
        </View>
        <View style={styles.chips}>
          {TRENDING_SEARCHES.map((term) => (
            <Press key={term} onPress={() => onTrendingSearch(term)} style={styles.chip}>
              <Icon name="fire" size={15} color={colors.primary} />
              <CustomText style={styles.chipText}>{term}</CustomText>
            </Press>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * The term takes up the row's free width, so a tap anywhere left of the remove button starts the
 * search. The chips wrap onto further rows when they do not fit.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  heading: { marginBottom: 8, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  clear: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  recent: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.surfaceDark,
  },
  term: { flex: 1, paddingVertical: 13, flexDirection: 'row', alignItems: 'center', gap: 12 },
  termText: { color: colors.textMain, fontSize: fontSizes.base },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius.full,
  },
  chipText: { color: colors.textMain, fontSize: fontSizes.sm },
});
