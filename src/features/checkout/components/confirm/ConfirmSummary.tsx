import { StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PointsRow } from '@/core/ui/PointsRow';
import { TotalRow } from '@/core/ui/TotalRow';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { FoodCostReply } from '../../types';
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
        <ValueRow label={t('confirmOrder.summary.cutlery')} value={ringgit(cutleryPrice)} />
      )}
      <ValueRow
        label={t('confirmOrder.summary.subtotal')}
        detail={`(${lineCount} items)`}
        value={ringgit(totalMenuItem)}
      />
      {minCartDiff > 0 && (
        <ValueRow label={t('confirmOrder.summary.minCartDiff')} value={ringgit(minCartDiff)} />
      )}
      <PointsRow value={usePoints} onChange={onUsePointsChange} />
      {priceByRedeemedPoints !== 0 && (
        <ValueRow
          label={t('confirmOrder.summary.points.discount')}
          value={`-${ringgit(priceByRedeemedPoints)}`}
          color={colors.positive}
        />
      )}
      <VoucherRow hasFitting={voucher.hasFittingVouchers} onPress={voucher.onVoucherPress} />
      {maxDiscountPrice !== 0 && (
        <ValueRow
          label={t('confirmOrder.summary.voucher.discount')}
          value={ringgit(maxDiscountPrice)}
          color={colors.positive}
        />
      )}
      <TotalRow
        label={t('confirmOrder.summary.total')}
        note={t('confirmOrder.summary.taxNote')}
        total={price.totalPayable}
      />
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
});
