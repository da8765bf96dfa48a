/*
 * Shows one seller's part of the cart as a card: the name, the lines and a delivery row. The
 * amounts come ready from the group, and nothing is stored here. Changes to a quantity and
 * removals are passed up through the two callbacks with the line's id, and the card shows the
 * result once it is given a new group.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { FREE_DELIVERY_FROM, type MarketplaceSellerGroup } from '../cartRules';
import type { MarketplaceCartLine } from '../types';
import { Card } from './Card';
import { ItemIcon } from './ItemIcon';
import { ProductQuantity } from './ProductQuantity';
import { SellerName } from './SellerName';
import { feeText } from './SummaryCard';

/**
 * Both the card and its lines take these, so the card collects them as a rest object and spreads
 * it on each line unchanged.
 */
type Changes = {
  onQuantityChange: (id: string, quantity: number) => void;
  onRemove: (id: string) => void;
};

/** What the cart holds of one shop, and what its delivery costs. */
export function CartSeller({ group, ...changes }: Changes & { group: MarketplaceSellerGroup }) {
  // A fee above 0 means that the subtotal is below the threshold, so the amount in the hint is
  // always positive. With a subtotal of 40 the fee is 5 and the hint asks for 10 more; from 50 on
  // the hint goes and the fee turns to the success colour.
  const { seller, sellerVerified, items, subtotal, delivery } = group;
  return (
    <Card>
      <SellerName name={seller} isVerified={sellerVerified} />
      {items.map((line, index) => (
        <Fragment key={line.id}>
          {index > 0 && <View style={styles.divider} />}
          <Line line={line} {...changes} />
        </Fragment>
      ))}
      <View style={styles.delivery}>
        <Icon name="truck-fast-outline" size={17} color={colors.textMuted} />
        <CustomText style={styles.deliveryLabel}>Delivery</CustomText>
        <View style={styles.fee}>
          {delivery > 0 && (
            <CustomText style={styles.hint}>
              {`Add ${ringgit(FREE_DELIVERY_FROM - subtotal)} more for free`}
            </CustomText>
          )}
          <CustomText style={[styles.feeText, delivery === 0 && styles.free]}>{feeText(delivery)}</CustomText>
        </View>
      </View>
    </Card>
  );
}

/**
 * Binds the line's id to both callbacks, as the quantity control reports just a number. The amount
 * shown is for the whole line, price times quantity, and not for one piece.
 */
function Line({ line, onQuantityChange, onRemove }: Changes & { line: MarketplaceCartLine }) {
  const { id, title, icon, iconBg, price, qty } = line;
  return (
    <View style={styles.line}>
      <ItemIcon icon={icon} color={iconBg} />
      <View style={styles.details}>
        <View style={styles.row}>
          <CustomText numberOfLines={2} style={styles.title}>
            {title}
          </CustomText>
          <Press aria-label={`Remove ${title}`} hitSlop={10} onPress={() => onRemove(id)}>
            <Icon name="delete-outline" size={19} color={colors.textMuted} />
          </Press>
        </View>
        <View style={styles.row}>
          <CustomText style={styles.amount}>{ringgit(price * qty)}</CustomText>
          <ProductQuantity quantity={qty} onChange={(quantity) => onQuantityChange(id, quantity)} />
        </View>
      </View>
    </View>
  );
}

/**
 * The title takes the free width and wraps to two lines at most, which keeps the delete button at
 * the right edge. The fee column grows in the same way, so the hint and the fee line up at the
 * right.
 */
const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: colors.surfaceDark },
  line: { flexDirection: 'row', gap: 12 },
  details: { flex: 1, justifyContent: 'space-between', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.base },
  delivery: {
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderTopWidth: 1,
    borderColor: colors.surfaceDark,
  },
  deliveryLabel: { color: colors.textMuted, fontSize: fontSizes.sm },
  fee: { flex: 1, alignItems: 'flex-end' },
  hint: { color: colors.primary, fontSize: fontSizes.xs },
  feeText: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  free: { color: colors.success },
});
