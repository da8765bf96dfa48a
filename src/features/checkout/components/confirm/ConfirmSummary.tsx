import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { PointsRow } from '@/core/ui/PointsRow';
import { ringgit } from '@/core/utils/money';
import type { FoodCostReply } from '../../types';
import { PriceRow } from '../PriceRow';
import { VoucherRow } from './VoucherRow';

type Props = {
  price: FoodCostReply;
  lineCount: number;
  usePoints: boolean;
  onUsePointsChange: (usePoints: boolean) => void;
  hasFittingVouchers: boolean;
  onVoucherPress: () => void;
};

/** The amounts of the order, with the switch for points and the choice of a voucher. */
export function ConfirmSummary({ price, lineCount, usePoints, onUsePointsChange, ...voucher }: Props) {
  const t = useTranslate();
  const { cutleryPrice, totalMenuItem, minCartDiff, priceByRedeemedPoints, maxDiscountPrice } = price;
  return (
    <View style={styles.card}>
      {cutleryPrice > 0 && (
        <PriceRow label={t('confirmOrder.summary.cutlery')} value={ringgit(cutleryPrice)} />
      )}
      <PriceRow
        label={t('confirmOrder.summary.subtotal')}
        hint={`(${lineCount} items)`}
        value={ringgit(totalMenuItem)}
      />
      {minCartDiff > 0 && (
        <PriceRow label={t('confirmOrder.summary.minCartDiff')} value={ringgit(minCartDiff)} />
      )}
      <PointsRow value={usePoints} onChange={onUsePointsChange} />
      {priceByRedeemedPoints !== 0 && (
        <PriceRow
          label={t('confirmOrder.summary.points.discount')}
          value={`-${ringgit(priceByRedeemedPoints)}`}
          isDiscount
        />
      )}
      <VoucherRow hasFitting={voucher.hasFittingVouchers} onPress={voucher.onVoucherPress} />
      {maxDiscountPrice !== 0 && (
        <PriceRow
          label={t('confirmOrder.summary.voucher.discount')}
          value={ringgit(maxDiscountPrice)}
          isDiscount
        />
      )}
      <View style={styles.total}>
        <View style={styles.totalLabel}>
          <CustomText style={styles.totalText}>{t('confirmOrder.summary.total')}</CustomText>
          <CustomText style={styles.tax}>{t('confirmOrder.summary.taxNote')}</CustomText>
        </View>
        <CustomText style={styles.amount}>{ringgit(price.totalPayable)}</CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    margin: 16,
    padding: 16,
    gap: 14,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  total: {
    paddingTop: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  totalLabel: { flex: 1, gap: 2 },
  totalText: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  tax: { color: colors.textMuted, fontSize: fontSizes.sm },
  amount: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
});
