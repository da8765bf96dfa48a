/*
 * Draws a bar with an amount at the left and one button at the right. It neither adds up the
 * amount nor knows what the button leads to: the screen passes in the finished total, the words
 * and the handler, and the bar only formats the total as money.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';

type Props = {
  label: string;
  /**
   * A plain number; `ringgit` turns it into text here, so don't pass a formatted one.
   */
  total: number;
  button: { icon: IconName; label: string; onPress: () => void };
  /** Room below for the system's navigation bar. */
  inset?: number;
};

/** The total and the way on, at the foot of cart and checkout. */
export function PayFooter({ label, total, button, inset = 0 }: Props) {
  // The inset is added to the usual 12, not used in its place: an inset of 34 gives a padding of
  // 46, and without one the bar has 12 above and below.
  return (
    <View style={[styles.footer, { paddingBottom: inset + 12 }]}>
      <View>
        <CustomText style={styles.label}>{label}</CustomText>
        <CustomText style={styles.total}>{ringgit(total)}</CustomText>
      </View>
      <Press onPress={button.onPress} style={styles.button}>
        <Icon name={button.icon} size={18} color={colors.white} />
        <CustomText style={styles.buttonText}>{button.label}</CustomText>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    paddingTop: 12,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderColor: colors.surfaceDark,
  },
  label: { color: colors.textMuted, fontSize: fontSizes.xs },
  total: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  button: {
    height: 48,
    paddingHorizontal: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  buttonText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
