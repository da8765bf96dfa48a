import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { BillDetails } from '../../types';
import { verdictOf } from './verdict';

type Props = {
  details: BillDetails;
  /** What the field for the account holds by now, and how it is labelled. */
  account: string;
  accountLabel: string;
};

/** What is owed. Without a debt there is nothing to show. */
export function BillDetailsPanel({ details, account, accountLabel }: Props) {
  const { message, customer_name, outstanding, accountNumber } = details;
  if (!(Number(outstanding) > 0)) return null;
  const { icon, color, textColor } = LOOKS[verdictOf(message)];
  return (
    <View style={styles.panel}>
      <View style={styles.status}>
        <Icon name={icon} size={18} color={color} />
        <CustomText style={[styles.message, { color: textColor }]}>{message || 'Bill details'}</CustomText>
      </View>
      <View style={styles.divider} />
      {accountNumber !== account && <ValueRow label={accountLabel} value={accountNumber} />}
      {customer_name ? <ValueRow label="Customer" value={customer_name} /> : null}
      <View style={styles.row}>
        <CustomText style={styles.label}>Outstanding</CustomText>
        <CustomText style={styles.amount}>{ringgit(outstanding)}</CustomText>
      </View>
    </View>
  );
}

const LOOKS = {
  alert: { icon: 'alert-circle', color: colors.danger, textColor: colors.danger },
  verified: { icon: 'check-decagram', color: colors.success, textColor: colors.success },
  neutral: { icon: 'information', color: colors.textMuted, textColor: colors.success },
} as const;

const styles = StyleSheet.create({
  panel: { ...cardFrame, padding: 14, gap: 10 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  message: { flex: 1, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  divider: { height: 1, backgroundColor: colors.mutedBorder },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
});
