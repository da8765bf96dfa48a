import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { PointsRow } from '@/core/ui/PointsRow';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { ParcelPriceBreakdown } from '../../types';
import { CourierTip } from './CourierTip';

type Props = {
  price: ParcelPriceBreakdown;
  usePoints: boolean;
  onUsePoints: (usePoints: boolean) => void;
  tip: number;
  onTip: (tip: number) => void;
};

/** The single amounts, with the choices that change them. */
export function Charges({ price, usePoints, onUsePoints, tip, onTip }: Props) {
  const t = useTranslate();
  const { basePrice, distancePrice, extraDistancePrice = 0, priceByRedeemPoints = 0 } = price;
  return (
    <View style={styles.charges}>
      <ValueRow label={t('expressCheckout.subtotal')} value={ringgit(basePrice)} />
      <ValueRow label={t('expressCheckout.deliveryCharges')} value={ringgit(distancePrice)} />
      {extraDistancePrice > 0 && (
        <ValueRow label={t('expressCheckout.extraDistancePrice')} value={ringgit(extraDistancePrice)} />
      )}
      <PointsRow label={t('expressCheckout.redeemPoints')} value={usePoints} onChange={onUsePoints} />
      {priceByRedeemPoints !== 0 && (
        <ValueRow
          label={t('expressCheckout.pointDiscount')}
          value={`-${ringgit(priceByRedeemPoints)}`}
          color={colors.positive}
        />
      )}
      <CourierTip tip={tip} onChange={onTip} />
      <ValueRow label={t('expressCheckout.tipsLabel')} value={tip ? ringgit(tip) : 'None'} />
    </View>
  );
}

const styles = StyleSheet.create({
  charges: { paddingVertical: 12, paddingHorizontal: 16, gap: 10 },
});
