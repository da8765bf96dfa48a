import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';

/** Invites guests to sign in. Show it to guests only. */
export function GuestBanner({ showMargin = true }: { showMargin?: boolean }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  return (
    <Press
      onPress={() => navigation.navigate('AuthStack')}
      style={[styles.banner, showMargin && styles.margin]}
    >
      <View style={styles.gift}>
        <Icon name="gift-outline" size={22} color={colors.white} />
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.title}>{t('explore.guestBanner.title')}</CustomText>
        <CustomText style={styles.subtitle}>{t('explore.guestBanner.subtitle')}</CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginBottom: 8,
    padding: 12,
    backgroundColor: colors.primary,
    borderRadius: borderRadius['2xl'],
  },
  margin: { marginHorizontal: 16 },
  gift: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.white}33`,
    borderRadius: borderRadius.xl,
  },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  subtitle: { color: colors.white, fontSize: fontSizes.sm },
});
