/*
 * Shows an order's id above its date, with a status pill at the right. The pill's colours come
 * from a table keyed by `status`, while its words come from the order itself.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { STATUS_CONFIG } from '../../tables/orders';
import type { MarketplaceOrder } from '../../types';

/** Number, date and status. */
export function OrderHeading({ order: { id, date, status, statusLabel } }: { order: MarketplaceOrder }) {
  // Each status needs an entry in the table, since destructuring a missing one throws.
  const { color, bg } = STATUS_CONFIG[status];
  return (
    <View style={styles.row}>
      <View>
        <CustomText style={styles.id}>{id}</CustomText>
        <CustomText style={styles.date}>{date}</CustomText>
      </View>
      <CustomText style={[styles.status, { color, backgroundColor: bg }]}>{statusLabel}</CustomText>
    </View>
  );
}

/**
 * `overflow: 'hidden'` clips the pill's background to its rounded corners, which text on iOS does
 * not do from `borderRadius` alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  id: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  date: { color: colors.textMuted, fontSize: fontSizes.xs },
  status: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    overflow: 'hidden',
    fontFamily: fonts.medium,
    fontSize: fontSizes.xs,
    borderRadius: borderRadius.full,
  },
});
