/*
 * Lists every item of an order with its icon, title, quantity and price, in the order of the
 * array; an empty array leaves just the section heading.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { MarketplaceOrderItem } from '../../types';
import { ItemIcon } from '../ItemIcon';
import { SectionCard } from './SectionCard';

/**
 * Titles serve as React keys, so they must differ within one order. The price is shown as stored,
 * not multiplied by `qty`, in line with how OrderTotals adds it up.
 */
export function OrderedItems({ items }: { items: MarketplaceOrderItem[] }) {
  return (
    <SectionCard title="Items Ordered">
      {items.map(({ title, icon, iconBg, qty, price }, index) => (
        <View key={title} style={[styles.row, index > 0 && styles.next]}>
          <ItemIcon icon={icon} color={iconBg} size={52} />
          <View style={styles.texts}>
            <CustomText numberOfLines={2} style={styles.title}>
              {title}
            </CustomText>
            <CustomText style={styles.quantity}>{`Qty: ${qty}`}</CustomText>
          </View>
          <CustomText style={styles.price}>{ringgit(price)}</CustomText>
        </View>
      ))}
    </SectionCard>
  );
}

/**
 * `next` applies from the second row on, which draws separators between the items but none under
 * the heading. `texts` takes the free width and keeps the prices at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  next: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.surface },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  quantity: { color: colors.textMuted, fontSize: fontSizes.xs },
  price: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
