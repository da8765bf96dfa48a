/*
 * Shows one booking or application in a list, with its provider, status and time. A press on the
 * card goes to the caller's handler if there is one, otherwise to the screen that fits the item.
 * The link for rating lies below the pressable part, so a press on it doesn't open the item as
 * well.
 */
import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useServicesNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { canRate } from '../../bookingRules';
import type { ServiceBooking } from '../../types';
import { StatusPill } from '../StatusPill';

type Props = {
  item: ServiceBooking;
  /** Without it, the card opens the booking's details, or an application's status. */
  onPress?: (item: ServiceBooking) => void;
};

export function BookingCard({ item, onPress }: Props) {
  const navigation = useServicesNavigation();
  const { id, status, providerName, providerProfileImage, providerProfession, companyName } = item;
  // Only the number 1 marks an application. This decides which screen opens and hides the total.
  const isApplication = item.isZavitoService === 1;

  // The order of the checks matters: a handler from the caller comes first, even for an
  // application. Without one, a booking opens its details, and only an application gets as far as
  // the voucher code.
  function open() {
    if (onPress) return onPress(item);
    if (!isApplication) return navigation.navigate('BookingDetails', { item });
    // The code is read under either of its two names. Because of ||, an empty string counts as
    // missing too: '' and 'AB12' give 'AB12', and null is passed when neither is filled.
    const voucherCode = item.voucherCode || item.voucher_code || null;
    // The route gets the status in lower case, so 'Pending' arrives there as 'pending'.
    navigation.navigate('DynamicServiceStatus', { status: status.toLowerCase(), voucherCode });
  }

  // Without a provider's name the card shows 'Zavito Service', and without a profession the
  // company's name. Both lines are cut after one line, so long names don't make the card taller.
  return (
    <View style={styles.card}>
      <Press onPress={open}>
        <View style={styles.head}>
          <Picture source={providerProfileImage} fallback={person} style={styles.picture} />
          <View style={styles.texts}>
            <CustomText numberOfLines={1} style={styles.name}>
              {providerName || 'Zavito Service'}
            </CustomText>
            <CustomText numberOfLines={1} style={styles.soft}>
              {providerProfession || companyName}
            </CustomText>
          </View>
          <StatusPill status={status} />
        </View>
        <View style={styles.body}>
          <View style={styles.texts}>
            <CustomText style={styles.soft}>ID: #{id}</CustomText>
            <View style={styles.time}>
              <Icon name="lightning-bolt" size={16} color={colors.primary} />
              <CustomText style={styles.date}>
                {formatDate(item.bookingTime, 'dd MMM yyyy, h:mm a')}
              </CustomText>
            </View>
          </View>
          {!isApplication && (
            <View style={styles.total}>
              <CustomText style={styles.soft}>Total</CustomText>
              <CustomText style={styles.amount}>RM {item.totalPrice}</CustomText>
            </View>
          )}
        </View>
      </Press>
      {canRate(item) && (
        <Press
          hitSlop={8}
          onPress={() => navigation.navigate('ProviderRating', { booking: item })}
          style={styles.rate}
        >
          <Icon name="star" size={18} color={colors.warning} />
          <CustomText style={styles.link}>Rate Provider</CustomText>
        </Press>
      )}
    </View>
  );
}

/**
 * The hidden overflow keeps the coloured head within the card's frame. The texts take the
 * remaining width, which leaves the status and the total at the right edge. The rating link has a
 * side margin of 16, equal to the body's padding, so its top border lines up with the content
 * above.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, marginTop: 12, marginHorizontal: 16, overflow: 'hidden' },
  head: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12, backgroundColor: colors.surface },
  picture: { width: 48, height: 48, backgroundColor: colors.skeletonDark, borderRadius: 24 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  soft: { color: colors.textMuted, fontSize: fontSizes.sm },
  body: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  date: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  total: { alignItems: 'flex-end', gap: 2 },
  amount: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  rate: {
    marginHorizontal: 16,
    paddingVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  link: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
