import { StyleSheet, View } from 'react-native';
import emptySearch from '@/assets/visuals/emptySearch.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

/** The texts lie on the picture, which leaves room in its middle. */
export function EmptySearch() {
  const t = useTranslate();
  return (
    <View style={styles.area}>
      <Picture source={emptySearch} style={StyleSheet.absoluteFill} />
      <CustomText role="heading" style={styles.title}>
        {t('globalSearch.noResultsTitle')}
      </CustomText>
      <CustomText style={styles.text}>{t('globalSearch.noResultsMessage')}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    // The picture has much empty space at its top, and the keyboard may cover the lower half of the screen.
    marginTop: -SCREEN_WIDTH / 4,
    width: SCREEN_WIDTH,
    height: (SCREEN_WIDTH * 2739) / 1125,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
    gap: 8,
  },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
