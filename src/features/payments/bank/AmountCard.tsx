/*
 * Shows what a payment comes to in a card, with an FPX badge beside the sum and a note that the
 * customer will be sent to their bank. It holds no state and does no arithmetic: the amount comes
 * in as a prop and goes straight into the text.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';

/**
 * The amount is in ringgit, not in sen, since it is printed right after "RM" without being
 * converted.
 */
export function AmountCard({ amount }: { amount: number }) {
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.sum}>
          <CustomText style={styles.caption}>Total Payment</CustomText>
          <CustomText style={styles.amount}>RM {amount}</CustomText>
        </View>
        <View style={styles.badge}>
          <Icon name="shield-check" size={16} color={colors.darkGreen} />
          <CustomText style={styles.badgeText}>FPX Secured</CustomText>
        </View>
      </View>
      <CustomText style={styles.note}>You will be redirected to your bank to complete payment.</CustomText>
    </View>
  );
}

/**
 * The sum takes flex: 1, so it fills the row and pushes the badge, which keeps its own width, to
 * the right edge. cardFrame is spread first, so that the margins, padding and gap given here win
 * over its own.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, marginTop: 16, marginHorizontal: 16, padding: 16, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  sum: { flex: 1, gap: 2 },
  caption: { color: colors.muted, fontSize: fontSizes.sm },
  amount: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    backgroundColor: colors.green,
    borderRadius: borderRadius.full,
  },
  badgeText: { color: colors.darkGreen, fontFamily: fonts.semiBold, fontSize: fontSizes.xs },
  note: { color: colors.textMuted, fontSize: fontSizes.sm },
});
