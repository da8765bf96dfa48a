/*
 * Summarises one order as a card: heading, first item, total, then a cancel reason or delivery
 * progress depending on the status. The upper part is one pressable area that opens whatever
 * `onPress` leads to, while the buttons sit below it as a sibling, so pressing them does not also
 * fire `onPress`. The status decides both the middle section and, through `renderActions`, which
 * buttons appear.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import type { MarketplaceOrder } from '../../types';
import { ItemIcon } from '../ItemIcon';
import { DeliveryStepTracker } from './DeliveryStepTracker';
import { OrderHeading } from './OrderHeading';
import { PillButton } from './PillButton';

type Actions = { onTrack: () => void; onReorder: () => void };

type Props = Actions & { order: MarketplaceOrder; onPress: () => void };

/**
 * The rest pattern collects `onTrack` and `onReorder` into `actions`, which goes on to
 * `renderActions` whole.
 */
export function MarketplaceOrderCard({ order, onPress, ...actions }: Props) {
  const { items, total, status, deliveryStep, estimatedDelivery, cancelReason } = order;
  // An order must hold at least one item, because the fields of `first` are read without a check.
  const [first, ...others] = items;
  // Three items give "+2 more items", two give "+1 more item", and one gives an empty string, so
  // only the quantity is shown. The number counts further entries, not their quantities.
  const more = others.length > 0 ? `  +${others.length} more item${others.length > 1 ? 's' : ''}` : '';
  // `deliveryStep` is compared with undefined because 0 is a valid first step that a plain truth
  // test would hide. The estimate is nested in that block, so it appears only together with the
  // tracker.
  return (
    <View style={styles.card}>
      <Press onPress={onPress} style={styles.content}>
        <OrderHeading order={order} />
        <View style={styles.divider} />
        <View style={styles.row}>
          <ItemIcon icon={first.icon} color={first.iconBg} />
          <View style={styles.texts}>
            <CustomText numberOfLines={2} style={styles.title}>
              {first.title}
            </CustomText>
            <CustomText style={styles.muted}>{`Qty: ${first.qty}${more}`}</CustomText>
          </View>
          <View style={styles.total}>
            <CustomText style={styles.muted}>Total</CustomText>
            <CustomText style={styles.amount}>{ringgit(total)}</CustomText>
          </View>
        </View>
        {status === 'cancelled' && cancelReason && (
          <CustomText style={styles.muted}>{`Reason: ${cancelReason}`}</CustomText>
        )}
        {status === 'active' && deliveryStep !== undefined && (
          <>
            <View style={styles.divider} />
            <DeliveryStepTracker currentStep={deliveryStep} isCompact />
            {estimatedDelivery && (
              <View style={styles.estimate}>
                <Icon name="clock-outline" size={13} color={colors.primary} />
                <CustomText style={styles.estimateText}>{`Est. delivery: ${estimatedDelivery}`}</CustomText>
              </View>
            )}
          </>
        )}
      </Press>
      <View style={styles.actions}>{renderActions(status, actions)}</View>
    </View>
  );
}

/**
 * Returns a fragment or a single button, and the row around it shares out the width: one button
 * fills it, two get half each.
 */
function renderActions(status: MarketplaceOrder['status'], { onTrack, onReorder }: Actions) {
  if (status === 'active') {
    return (
      <>
        <PillButton look="outlined" icon="map-marker-path" label="Track Order" onPress={onTrack} />
        <PillButton look="grey" label="Contact Seller" />
      </>
    );
  }
  // Reordering a cancelled order and buying again below call the same `onReorder`; only the label
  // differs.
  if (status === 'cancelled') {
    return <PillButton look="filled" icon="refresh" label="Reorder" onPress={onReorder} />;
  }
  // Every status other than active and cancelled ends here, so a new status shows these two
  // buttons until it gets a branch of its own.
  return (
    <>
      <PillButton look="filled" icon="refresh" label="Buy Again" onPress={onReorder} />
      <PillButton look="outlined" icon="star-outline" label="Leave Review" />
    </>
  );
}

/**
 * `borderColor` follows the spread so that it wins over a colour in `cardFrame`. The side margin
 * of `actions` equals the padding of `content`, which lines the separator up with the text above.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, borderColor: colors.surfaceDark },
  content: { padding: 14, gap: 12 },
  divider: { height: 1, backgroundColor: colors.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  muted: { color: colors.textMuted, fontSize: fontSizes.xs },
  total: { alignItems: 'flex-end' },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.base },
  estimate: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  estimateText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.xs },
  actions: {
    marginHorizontal: 14,
    paddingVertical: 12,
    flexDirection: 'row',
    gap: 10,
    borderTopWidth: 1,
    borderColor: colors.surface,
  },
});
