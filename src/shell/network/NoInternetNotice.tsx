/*
 * Draws a full-page notice with an icon, a heading, a message and one or two buttons. It holds no
 * state and does not look at the network: its caller decides when it is drawn and what a press
 * does. The second button exists only if `onShowPage` is passed.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = {
  /**
   * The notice shows no progress or result of its own. It stays until the caller stops drawing it.
   */
  onRetry: () => void;
  /** For what the customer has to read or show now, such as a PIN. */
  onShowPage?: () => void;
};

/** What `NoInternetModal` and `NoInternet` show. */
export function NoInternetNotice({ onRetry, onShowPage }: Props) {
  // In the style arrays the later entry wins: `second` replaces the background of `button` but
  // keeps its size and shape, and `secondLabel` changes just the colour of `label`.
  return (
    <View style={styles.page}>
      <View style={styles.circle}>
        <Icon name="wifi-off" size={80} color={colors.textMuted} />
      </View>
      <CustomText role="heading" style={styles.title}>
        No Internet Connection
      </CustomText>
      <CustomText style={styles.message}>Please check your internet connection and try again.</CustomText>
      <View style={styles.buttons}>
        <Press onPress={onRetry} style={styles.button}>
          <Icon name="refresh" size={18} color={colors.white} />
          <CustomText style={styles.label}>Check Connection</CustomText>
        </Press>
        {onShowPage && (
          <Press onPress={onShowPage} style={[styles.button, styles.second]}>
            <CustomText style={[styles.label, styles.secondLabel]}>Show Page</CustomText>
          </Press>
        )}
      </View>
    </View>
  );
}

/**
 * `page` fills its parent through `flex: 1`, so the parent must have a height to give.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    paddingVertical: 64,
    backgroundColor: colors.background,
  },
  circle: disc(200, colors.surface),
  title: { marginTop: 24, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  message: {
    marginTop: 12,
    marginBottom: 32,
    paddingHorizontal: 16,
    textAlign: 'center',
    color: colors.textMuted,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    lineHeight: 22,
  },
  buttons: { gap: 12 },
  button: {
    minWidth: 160,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.base },
  second: { backgroundColor: colors.white, borderWidth: 1.5, borderColor: colors.primary },
  secondLabel: { color: colors.primary },
});
