/*
 * Draws a voucher as a small tinted card: icon, title and expiry date above, subtitle below.
 * getTypeMeta derives the icon, its colours and both texts from the voucher, while the parent
 * chooses the background and decides what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import type { Voucher } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { formatDate } from '@/core/utils/times';
import { getTypeMeta } from './getTypeMeta';

type Props = { voucher: Voucher; backgroundColor: string; onPress: () => void };

/**
 * The title comes from getTypeMeta, not from the voucher's own title field; only the expiry date
 * is read from the voucher here.
 */
export function RestaurantVoucherCard({ voucher, backgroundColor, onPress }: Props) {
  const { icon, iconColor, iconBg, title, subtitle } = getTypeMeta(voucher);
  return (
    <Press onPress={onPress} style={[styles.card, { backgroundColor }]}>
      <View style={styles.row}>
        <View style={[styles.circle, { backgroundColor: iconBg }]}>
          <Icon name={icon} size={18} color={iconColor} />
        </View>
        <View style={styles.texts}>
          <CustomText numberOfLines={1} style={styles.title}>
            {title}
          </CustomText>
          <CustomText numberOfLines={1} style={styles.expiry}>
            Expires {formatDate(voucher.expireDate)}
          </CustomText>
        </View>
      </View>
      <CustomText numberOfLines={1} style={styles.subtitle}>
        {subtitle.toUpperCase()}
      </CustomText>
    </Press>
  );
}

/**
 * The card's flex lets two cards in a row share the width equally, and a single one fill it. The
 * flex on the texts limits them to the space beside the circle, so a long title is cut off instead
 * of pushing past the edge.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: 80,
    padding: 8,
    justifyContent: 'space-between',
    gap: 6,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  circle: disc(34),
  texts: { flex: 1 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  expiry: { color: colors.textMuted, fontSize: fontSizes.xs },
  subtitle: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xs, opacity: 0.6 },
});
