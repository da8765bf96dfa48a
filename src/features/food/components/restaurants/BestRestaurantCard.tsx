import { StyleSheet, View } from 'react-native';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import star from '@/assets/visuals/star.png';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { useAppNavigation } from '@/core/utils/routes';
import { openRestaurant } from '../../openRestaurant';
import type { RestaurantSummary } from '../../types';
import { highlightTags } from './cardTexts';
import { SpringPress } from './SpringPress';

export function BestRestaurantCard({ restaurant }: { restaurant: RestaurantSummary }) {
  const navigation = useAppNavigation();
  const { id, name, profileUrl, categoryName, distance, avgRating, openingTime, isOpen } = restaurant;
  return (
    <SpringPress
      onPress={() =>
        openRestaurant(navigation, 'top_10_click', { id, headerImage: profileUrl, openingTime, isOpen })
      }
      style={styles.card}
    >
      <Picture source={profileUrl} fallback={restPlaceholder} priority="high" style={styles.picture} />
      <View style={styles.info}>
        <View style={styles.heading}>
          <View style={styles.names}>
            <CustomText numberOfLines={1} style={styles.name}>
              {name}
            </CustomText>
            <CustomText numberOfLines={1} style={styles.type}>{`${categoryName} • ${distance}`}</CustomText>
          </View>
          <View style={styles.rating}>
            <Picture source={star} fit="contain" tintColor={colors.white} style={styles.star} />
            <CustomText style={styles.ratingText}>{(Number(avgRating) || 0).toFixed(1)}</CustomText>
          </View>
        </View>
        <View style={styles.tags}>
          {highlightTags(restaurant).map(({ title, color }) => (
            <CustomText
              key={`${color} ${title}`}
              numberOfLines={1}
              style={[styles.tag, { color, borderColor: color }]}
            >
              {title}
            </CustomText>
          ))}
        </View>
      </View>
    </SpringPress>
  );
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH - 60,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}14`,
  },
  picture: {
    height: 130,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
  },
  info: { padding: 12, gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  type: { color: colors.textMuted, fontSize: fontSizes.sm },
  rating: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  star: { width: 12, height: 12 },
  ratingText: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.sm },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    borderWidth: 1,
    borderRadius: borderRadius.md,
  },
});
