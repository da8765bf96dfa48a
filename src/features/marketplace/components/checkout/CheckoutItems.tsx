/*
 * Lists what is about to be ordered, grouped by shop, with the cost of each line. Grouping and
 * counting are left to the cart's rules; only the price of a line is worked out here.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import { bySeller, countItems } from '../../cartRules';
import type { MarketplaceCheckoutItem } from '../../types';
import { Card } from '../Card';
import { SellerName } from '../SellerName';

export function CheckoutItems({ items }: { items: MarketplaceCheckoutItem[] }) {
  // Any count other than 1 gets the plural in the card's hint.
  const count = countItems(items);
  // A group's first item supplies the shop's name and the key, so groups must not be empty and a
  // seller must not appear in two of them. A line costs price times quantity: 3 at 12.50 make
  // 37.50.
  return (
    <Card title="Items" hint={`${count} item${count === 1 ? '' : 's'}`}>
      {bySeller(items).map((own, index) => (
        <View key={own[0].seller} style={[styles.seller, index > 0 && styles.next]}>
          <SellerName name={own[0].seller} />
          {own.map(({ id, title, qty, price }) => (
            <View key={id} style={styles.row}>
              <CustomText numberOfLines={1} style={styles.title}>
                {title}
              </CustomText>
              <CustomText style={styles.quantity}>{`x${qty}`}</CustomText>
              <CustomText style={styles.amount}>{ringgit(price * qty)}</CustomText>
            </View>
          ))}
        </View>
      ))}
    </Card>
  );
}

/**
 * Fixed widths for quantity and amount line up the columns from row to row. `next` draws its line
 * only between shops, not above the first.
 */
const styles = StyleSheet.create({
  seller: { gap: 8 },
  next: { paddingTop: 12, borderTopWidth: 1, borderColor: colors.surfaceDark },
  row: { flexDirection: 'row', gap: 8 },
  title: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm },
  quantity: { width: 30, color: colors.textMuted, fontSize: fontSizes.sm, textAlign: 'right' },
  amount: {
    width: 78,
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes.sm,
    textAlign: 'right',
  },
});
