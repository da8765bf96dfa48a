/*
 * Draws a discount as a ticket: artwork behind, a picture or the restaurant's initials on the
 * stub, and the title and end date beside it. The card's size follows from the screen width, and
 * the stub's width is a share of the card, so the contents stay in line with the artwork.
 */
import { StyleSheet, View } from 'react-native';
import voucherCard from '@/assets/visuals/voucherCard.png';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import type { Voucher } from '@/core/store/records';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { formatDate } from '@/core/utils/times';
import { getInitials } from '@/core/utils/words';

type Props = {
  /**
   * Only these fields are needed, so a caller can pass an object that is not a complete voucher.
   */
  discount: Pick<Voucher, 'imageUrl' | 'expireDate' | 'title'> & { restaurantName?: string | null };
  /** Without it, the card cannot be pressed. */
  onPress?: () => void;
};

export function DiscountCard({ discount, onPress }: Props) {
  const { imageUrl, restaurantName, title, expireDate } = discount;
  // The role changes with onPress, so a card without an action is not announced as a button. The
  // artwork is positioned absolutely and written first, which keeps it behind the texts and out of
  // the row's layout.
  return (
    <Press role={onPress ? 'button' : 'group'} disabled={!onPress} onPress={onPress} style={styles.card}>
      <Picture source={voucherCard} fit="contain" style={StyleSheet.absoluteFill} />
      <View style={styles.stub}>
        {imageUrl ? (
          <Picture source={imageUrl} style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.initialsBox]}>
            <CustomText style={styles.initials}>{getInitials(restaurantName)}</CustomText>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={2} style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.date}>End Date : {formatDate(expireDate)}</CustomText>
      </View>
    </Press>
  );
}

/**
 * Leaves 32 points of the screen's width free. On a screen 390 wide the card is 358 wide and 358 *
 * 36 / 121, about 106, high.
 */
const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: (WIDTH * 36) / 121, flexDirection: 'row', alignItems: 'center' },
  // As wide as the part of the artwork before its perforation.
  stub: { width: '23%', alignItems: 'center' },
  picture: { width: 44, height: 44, borderRadius: borderRadius.lg },
  initialsBox: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.surface },
  initials: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  texts: { flex: 1, paddingHorizontal: 16, gap: 4 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  date: { color: colors.textMuted, fontSize: fontSizes.sm },
});
