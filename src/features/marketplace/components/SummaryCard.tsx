import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { MarketplaceCheckoutParams } from '../types';
import { Card } from './Card';

type Props = {
  title: string;
  totals: Omit<MarketplaceCheckoutParams, 'items'>;
  labels: { subtotal: string; delivery: string };
};

export function SummaryCard({ title, totals, labels }: Props) {
  const { subtotal, delivery, discount, total } = totals;
  return (
    <Card title={title}>
      <Row label={labels.subtotal} value={ringgit(subtotal)} />
      <Row label={labels.delivery} value={feeText(delivery)} isGain={delivery === 0} />
      {discount > 0 && <Row label="Voucher" value={`− ${ringgit(discount)}`} isGain />}
      <View style={[styles.row, styles.last]}>
        <CustomText style={styles.totalLabel}>Total</CustomText>
        <CustomText style={styles.total}>{ringgit(total)}</CustomText>
      </View>
    </Card>
  );
}

export const feeText = (delivery: number) => (delivery === 0 ? 'FREE' : ringgit(delivery));

function Row({ label, value, isGain = false }: { label: string; value: string; isGain?: boolean }) {
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>{label}</CustomText>
      <CustomText style={[styles.value, isGain && styles.gain]}>{value}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  gain: { color: colors.success },
  last: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.surfaceDark },
  totalLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  total: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.xl },
});
