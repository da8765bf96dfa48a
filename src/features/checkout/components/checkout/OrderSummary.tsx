import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { TotalRow } from '@/core/ui/TotalRow';
import { ValueRow } from '@/core/ui/ValueRow';
import { ringgit } from '@/core/utils/money';
import type { OrderMenuLine } from '@/features/restaurant/types';
import type { FoodCostReply, OrderRestaurant } from '../../types';
import { CheckoutCard } from './CheckoutCard';

type Props = {
  restaurant: OrderRestaurant;
  lines: OrderMenuLine[];
  price: FoodCostReply;
  isSelfPickup: boolean;
  hasAddress: boolean;
};

/** The restaurant, the number of dishes and all amounts of the order. */
export function OrderSummary({ restaurant, lines, price, isSelfPickup, hasAddress }: Props) {
  const t = useTranslate();
  const { cutleryPrice, totalMenuItem, minCartDiff, deliveryCharges } = price;
  const { priceByRedeemedPoints, maxDiscountPrice, riderTip, totalPayable } = price;
  const fee = deliveryCharges > 0 ? ringgit(deliveryCharges) : t('confirmOrder.summary.freeDelivery');

  return (
    <CheckoutCard title="Order summary" place={0}>
      <View style={styles.restaurant}>
        <View style={styles.bowl}>
          <CustomText style={styles.emoji}>🍜</CustomText>
        </View>
        <View style={styles.texts}>
          <CustomText numberOfLines={1} style={styles.name}>
            {restaurant.name}
          </CustomText>
          <CustomText style={styles.count}>{countText(lines)}</CustomText>
        </View>
      </View>
      {cutleryPrice > 0 && (
        <ValueRow label={t('confirmOrder.summary.cutlery')} value={ringgit(cutleryPrice)} />
      )}
      <ValueRow label={t('confirmOrder.summary.subtotal')} value={ringgit(totalMenuItem)} />
      {minCartDiff > 0 && (
        <ValueRow label={t('confirmOrder.summary.minCartDiff')} value={ringgit(minCartDiff)} />
      )}
      {!isSelfPickup && restaurant.rudStatusRestaurantClose === 0 && (
        <ValueRow label={t('confirmOrder.summary.shipping')} value={hasAddress ? fee : '—'} />
      )}
      {priceByRedeemedPoints !== 0 && (
        <ValueRow
          label={t('confirmOrder.summary.points.discount')}
          value={`-${ringgit(priceByRedeemedPoints)}`}
          color={colors.positive}
        />
      )}
      {maxDiscountPrice !== 0 && (
        <ValueRow
          label={t('confirmOrder.summary.voucher.discount')}
          value={`-${ringgit(maxDiscountPrice)}`}
          color={colors.positive}
        />
      )}
      {riderTip > 0 && <ValueRow label={t('confirmOrder.summary.tips.title')} value={ringgit(riderTip)} />}
      <TotalRow
        label={t('confirmOrder.summary.total')}
        note={t('confirmOrder.summary.taxNote')}
        total={totalPayable}
      />
    </CheckoutCard>
  );
}

function countText(lines: OrderMenuLine[]): string {
  const items = lines.reduce((sum, { quantity }) => sum + quantity, 0);
  const word = items === 1 ? 'item' : 'items';
  return lines.length > 1 ? `${items} ${word} from ${lines.length} dishes` : `${items} ${word} in your order`;
}

const styles = StyleSheet.create({
  restaurant: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bowl: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderRadius: borderRadius.xl,
  },
  emoji: { fontSize: fontSizes['2xl'] },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  count: { color: colors.textMuted, fontSize: fontSizes.sm },
});
