/*
 * Shows the marketplace's categories as a row of chips that scrolls sideways under a heading. The
 * chips come from a fixed table, so nothing is loaded or kept here. A tap hands the whole category
 * to the parent, which decides where to go; "See All" has a callback of its own.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { MARKETPLACE_CATEGORIES } from '../tables/catalogue';
import type { MarketplaceCategory } from '../types';
import { SectionHeading } from './SectionHeading';

type Props = { onCategoryPress: (category: MarketplaceCategory) => void; onSeeAllPress: () => void };

/**
 * The table's entry with the id `all` gets no chip, since "See All" in the heading stands for it.
 */
export function MarketplaceCategories({ onCategoryPress, onSeeAllPress }: Props) {
  // A category with an `iconUrl` shows that picture, otherwise its icon in the category's own
  // colour. The `20` added to `bg` is a hex alpha of about 12.5%, which works only while `bg` is a
  // six-digit hex colour.
  return (
    <View>
      <SectionHeading title="Shop by Category" subtitle="Browse all departments">
        <Press hitSlop={8} onPress={onSeeAllPress} style={styles.seeAll}>
          <CustomText style={styles.seeAllText}>See All</CustomText>
          <Icon name="chevron-right" size={18} color={colors.primary} />
        </Press>
      </SectionHeading>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {MARKETPLACE_CATEGORIES.filter(({ id }) => id !== 'all').map((category) => (
          <Press key={category.id} onPress={() => onCategoryPress(category)} style={styles.chip}>
            <View style={[styles.box, { backgroundColor: `${category.bg}20` }]}>
              {category.iconUrl ? (
                <Picture source={category.iconUrl} fit="contain" style={styles.picture} />
              ) : (
                <Icon name={category.icon} size={28} color={category.bg} />
              )}
            </View>
            <CustomText numberOfLines={1} style={styles.name}>
              {category.name}
            </CustomText>
          </Press>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The side padding belongs to the scrolled content, so the first chip lines up with the heading,
 * yet chips can still slide to the screen's edge.
 */
const styles = StyleSheet.create({
  seeAll: { flexDirection: 'row', alignItems: 'center' },
  seeAllText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  chips: { gap: 12, paddingHorizontal: 16 },
  chip: { width: 68, alignItems: 'center', gap: 6 },
  box: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 36, height: 36 },
  name: { color: colors.textMain, fontSize: fontSizes.xs, textAlign: 'center' },
});
