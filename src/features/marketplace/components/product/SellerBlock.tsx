/*
 * Draws one pressable row for the seller of a product: a tinted disc with a shop icon, the name
 * with a tick if verified, the rating and sales, a chat pill and a chevron. It keeps no state and
 * fetches nothing; all it shows comes from the two props. The seller record is the one embedded in
 * the product, so a change to it in the catalogue shows here directly.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, marketplaceColors } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import type { MarketplaceSeller } from '../../types';

/** The shop behind a product. Its page and its chat do not exist yet. */
export function SellerBlock({ seller, color }: { seller: MarketplaceSeller; color: string }) {
  // `color` must be a hex colour of six digits, because `18` is appended as its alpha: `#1565C0`
  // becomes `#1565C018`, about 9% opaque. The prop is a plain string, so the compiler does not
  // check this. The rating keeps one decimal, so 5 reads "5.0", and the sales are grouped by the
  // locale, 15200 as "15,200" in English.
  return (
    <Press style={styles.row}>
      <View style={[styles.avatar, { backgroundColor: `${color}18` }]}>
        <Icon name="store-outline" size={24} color={color} />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText numberOfLines={1} style={styles.name}>
            {seller.name}
          </CustomText>
          {seller.verified && <Icon name="check-decagram" size={16} color={colors.primary} />}
        </View>
        <View style={styles.line}>
          <Icon name="star" size={14} color={marketplaceColors.star} />
          <CustomText style={styles.facts}>
            {`${seller.rating.toFixed(1)} · ${seller.totalSales.toLocaleString()} sold`}
          </CustomText>
        </View>
      </View>
      <View style={styles.chat}>
        <Icon name="chat-outline" size={15} color={colors.primary} />
        <CustomText style={styles.chatText}>Chat</CustomText>
      </View>
      <Icon name="chevron-right" size={20} color={colors.textMuted} />
    </Press>
  );
}

/**
 * `texts` takes the width that is left and so pushes the chat pill and the chevron to the right
 * edge. `name` may shrink, so a long name is cut to one line and the tick beside it keeps its
 * place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: disc(48),
  texts: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  facts: { color: colors.textMuted, fontSize: fontSizes.sm },
  chat: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  chatText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
