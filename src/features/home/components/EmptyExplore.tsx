/*
 * Fills the free space with a picture and translated texts when there is nothing to explore.
 */
import { StyleSheet, View } from 'react-native';
import emptyExplore from '@/assets/visuals/emptyExplore.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';

export function EmptyExplore() {
  const t = useTranslate();
  return (
    <View style={styles.area}>
      <Picture source={emptyExplore} fit="contain" style={styles.picture} />
      <CustomText role="heading" style={styles.title}>
        {t('explore.emptyTitle')}
      </CustomText>
      <CustomText style={styles.text}>{t('explore.emptyDescription')}</CustomText>
    </View>
  );
}

/**
 * The picture leaves 100 free beside it but stops at 300: a screen 360 wide gives 260, one of 430
 * gives 300. The width is worked out once, when the module loads.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  picture: { width: Math.min(SCREEN_WIDTH - 100, 300), height: 200 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
  text: { color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
