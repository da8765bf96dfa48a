import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { WalletTransactionDetail } from '../../transactionsApi';
import { breakdownOf } from './breakdown';
import { DetailsCard } from './DetailsCard';

export function PriceBreakdown({ details }: { details: WalletTransactionDetail }) {
  const t = useTranslate();
  return (
    <DetailsCard title="Price Breakdown">
      {breakdownOf(details, t).map(({ label, amount, kind }) => (
        <View key={label} style={[styles.row, kind === 'total' && styles.totalRow]}>
          <CustomText style={[styles.label, kind === 'total' && styles.totalLabel]}>{label}</CustomText>
          <CustomText style={[styles.amount, styles[kind]]}>
            {`${kind === 'discount' ? '- ' : ''}${ringgit(amount)}`}
          </CustomText>
        </View>
      ))}
    </DetailsCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { flexShrink: 1, color: colors.textMuted, fontSize: fontSizes.base },
  amount: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  plain: {},
  discount: { color: colors.success },
  refund: { color: colors.danger },
  totalRow: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.mutedBorder },
  totalLabel: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  total: { color: colors.success, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
});
