/*
 * Draws a card that invites guests to log in or sign up, with translated texts and a callback for
 * the tap.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

/** Shown to guests instead of bills and top-ups. */
export function GuestCard({ onLoginPress }: { onLoginPress: () => void }) {
  const t = useTranslate();
  // The button is bare text without padding, so `hitSlop` widens its touch area by 8 on each side.
  return (
    <View style={styles.card}>
      <CustomText style={styles.title}>{t('home.guestUnlockTitle', 'Unlock more with Zavito')}</CustomText>
      <CustomText style={styles.text}>
        {t('home.guestUnlockSubtitle', 'Sign up to access mobile credit, bill payments, and more.')}
      </CustomText>
      <Press hitSlop={8} onPress={onLoginPress} style={styles.button}>
        <CustomText style={styles.label}>{t('common.getStarted', 'Login / Sign up')}</CustomText>
      </Press>
    </View>
  );
}

/**
 * `alignSelf` keeps the button as wide as its label; otherwise it would stretch over the card and
 * react to taps beside the text.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 4, backgroundColor: colors.surface, borderRadius: borderRadius['2xl'] },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  text: { color: colors.muted, fontSize: fontSizes.base },
  button: { alignSelf: 'flex-start', marginTop: 8 },
  label: { color: colors.primaryDark, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
