import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';

export function RuvoTandleOrderbar() {
  const t = useTranslate();
  return (
    <LinearGradient
      colors={[colors.primary, colors.secondary]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.bar}
    >
      <CustomText style={styles.title}>{t('ruvoTandle.orderbar.title')}</CustomText>
      <CustomText style={styles.subtitle}>{t('ruvoTandle.orderbar.subtitle')}</CustomText>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 16, paddingVertical: 14, gap: 2 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  subtitle: { color: colors.white, fontSize: fontSizes.sm },
});
