/*
 * Draws one category tab and reports a press with the tab's index. It keeps no state: the parent
 * owns the active category, so a press changes the look only once a new activeCategory comes back.
 */
import { StyleSheet, type ViewProps } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import type { RestaurantMenuCategory } from '../../types';

type Props = {
  category: RestaurantMenuCategory;
  /**
   * Must count from the same start as activeCategory, since the two are compared directly.
   */
  index: number;
  activeCategory: number;
  handleCategoryPress: (index: number) => void;
  /**
   * Handed on to the pressable, so the parent can learn where the tab lies and how wide it is.
   */
  onLayout: ViewProps['onLayout'];
};

export function RestaurantTabItem({ category, index, activeCategory, handleCategoryPress, onLayout }: Props) {
  const isActive = index === activeCategory;
  return (
    <Press
      role="tab"
      aria-selected={isActive}
      onPress={() => handleCategoryPress(index)}
      onLayout={onLayout}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <CustomText numberOfLines={1} style={[styles.name, isActive && styles.activeName]}>
        {category.categoryName}
      </CustomText>
    </Press>
  );
}

/**
 * The transparent border reserves its 2 points on inactive tabs too, so a tab does not change
 * height when it becomes active.
 */
const styles = StyleSheet.create({
  tab: {
    marginRight: 8,
    paddingHorizontal: 8,
    paddingVertical: 16,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  activeTab: { borderColor: colors.primary },
  name: { color: colors.placeholder, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  activeName: { color: colors.primary },
});
