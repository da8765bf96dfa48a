import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Skeleton } from '@/core/ui/Skeleton';
import { capitalizeWords } from '@/core/utils/words';
import type { FoodTag } from '../types';

type Props = { category: FoodTag; isSelected: boolean; onPress: () => void };

export function CategoryCard({ category, isSelected, onPress }: Props) {
  return (
    <Press aria-selected={isSelected} pressedOpacity={1} onPress={onPress} style={styles.tile}>
      <Picture
        source={category.icon}
        priority="high"
        style={[styles.icon, isSelected && styles.selectedIcon]}
      />
      <CustomText numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
        {capitalizeWords(category.name)}
      </CustomText>
    </Press>
  );
}

export function CategoryCardSkeleton() {
  return (
    <View style={styles.tile}>
      <Skeleton style={styles.icon} />
      <CustomText style={styles.name}> </CustomText>
    </View>
  );
}

/** A little less than a fifth of the row. Rounding could make five of them wider than it. */
const SIZE = (SCREEN_WIDTH - 80) / 5 - 0.1;

const styles = StyleSheet.create({
  tile: { width: SIZE, alignItems: 'center', gap: 4 },
  icon: { width: SIZE, height: SIZE, borderRadius: borderRadius['2xl'] },
  selectedIcon: { borderWidth: 2, borderColor: colors.primary },
  // A little wider than the tile.
  name: { marginHorizontal: -4, color: colors.textMain, fontSize: fontSizes.xs, textAlign: 'center' },
  selectedName: { color: colors.primary, fontFamily: fonts.bold },
});
