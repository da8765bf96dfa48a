/*
 * Draws the heading above a category's dishes in one of two forms. An ordinary category shows its
 * own name and dish count, while a popular or recommended one shows an icon, a fixed title and a
 * subtitle. The flags come from toMenuRows, by way of the header row's data.
 */
import { StyleSheet, View } from 'react-native';
import fire from '@/assets/visuals/fire.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import type { MenuSection } from './menuRows';

/**
 * A recommended section has isPopular set as well, so the first test lets it through to the second
 * form. With isRecommended alone it would be drawn as an ordinary category.
 */
export function SectionHeader({ isPopular, isRecommended, categoryName, itemCount }: MenuSection) {
  if (!isPopular) {
    return (
      <View style={styles.header}>
        <CustomText role="heading" style={styles.name}>
          {categoryName} <CustomText style={styles.count}>({itemCount})</CustomText>
        </CustomText>
      </View>
    );
  }
  // The category's own name and count are not used from here on; isRecommended picks the icon, the
  // title and the subtitle together.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        {isRecommended ? (
          <Icon name="star-outline" size={28} color={colors.primary} />
        ) : (
          <Picture source={fire} fit="contain" style={styles.fire} />
        )}
        <CustomText role="heading" style={styles.title}>
          {isRecommended ? 'Recommended' : 'Popular Dishes'}
        </CustomText>
      </View>
      <CustomText style={styles.subtitle}>
        {isRecommended ? 'Handpicked for you.' : 'Hot picks right now.'}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fire: { width: 28, height: 28 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.base * 1.15 },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.sm * 1.05 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  count: { fontFamily: fonts.medium },
});
