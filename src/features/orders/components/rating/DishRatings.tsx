import { StyleSheet, View } from 'react-native';
import menuPlaceholder from '@/assets/visuals/menuPlaceholder.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import type { RatingMenuItem, RatingTag } from '../../ratingApi';
import { TagChips } from './TagChips';
import type { DishTags } from './tagChoice';

type Props = {
  dishes: RatingMenuItem[];
  tags: RatingTag[];
  chosen: DishTags;
  onToggle: (dishId: number, tagId: number) => void;
};

export function DishRatings({ dishes, tags, chosen, onToggle }: Props) {
  const t = useTranslate();
  return (
    <View>
      <CustomText style={styles.prompt}>{t('orderRating.itemsPrompt')}</CustomText>
      {dishes.map(({ id, menuName, imgURL }, index) => (
        <View key={id} role="group" aria-label={menuName} style={[styles.dish, index > 0 && styles.parted]}>
          <View style={styles.heading}>
            <Picture source={imgURL} fallback={menuPlaceholder} style={styles.picture} />
            <CustomText numberOfLines={1} style={styles.name}>
              {menuName}
            </CustomText>
          </View>
          <TagChips hasIcons tags={tags} chosen={chosen[id]} onToggle={(tagId) => onToggle(id, tagId)} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  dish: { paddingVertical: 16, gap: 12 },
  parted: { borderTopWidth: 1, borderColor: colors.line },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 44, height: 44, borderRadius: borderRadius.lg },
  name: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
