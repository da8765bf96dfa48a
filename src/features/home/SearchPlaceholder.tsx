/*
 * Draws a centred picture, title and subtitle for a search page, each replaceable through props.
 */
import { StyleSheet, View } from 'react-native';
import searchIdle from '@/assets/visuals/searchIdle.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

/**
 * The defaults step in only for undefined, so an empty string would leave an empty line. The image
 * is a number because React Native's bundler turns an imported picture into an asset id.
 */
type Props = { title?: string; subtitle?: string; defaultImage?: number };

/** What a search page shows before anything is searched for. */
export function SearchPlaceholder({
  title = 'Search for Food',
  subtitle = 'Find restaurants, dishes, and menu items. Start typing to see results.',
  defaultImage = searchIdle,
}: Props) {
  return (
    <View style={styles.area}>
      <Picture source={defaultImage} fit="contain" style={styles.picture} />
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <CustomText style={styles.subtitle}>{subtitle}</CustomText>
    </View>
  );
}

/**
 * The width limit makes a long subtitle wrap in a narrow block, and `alignSelf` keeps that block
 * in the middle of wide screens.
 */
const styles = StyleSheet.create({
  area: { maxWidth: 280, alignSelf: 'center', alignItems: 'center', gap: 6, paddingVertical: 32 },
  picture: { width: 180, height: 180, marginBottom: 8 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl, textAlign: 'center' },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
