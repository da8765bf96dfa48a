/*
 * Shows the provider's picture, name and average rating in a row and, where there is someone to
 * write to, a button that opens the chat. The button marks unread messages with a dot.
 */
import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { useServicesNavigation } from '@/core/utils/routes';
import type { ServiceBooking } from '../../types';
import { cardStyles } from './cardStyles';

/** The provider, with a button to the chat until the work is done. */
export function ProviderCard({ booking }: { booking: ServiceBooking }) {
  // The rating and the count may be missing, and Number also accepts a rating that arrives as a
  // string. '4.5' with 12 ratings reads '4.5 (12 reviews)', and a provider without any reads '0.0
  // (0 reviews)'.
  const { providerName, providerProfileImage, avgProviderRating, providerRatingCount } = booking;
  return (
    <View style={[cardStyles.card, cardStyles.row]}>
      <Picture source={providerProfileImage} fallback={person} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.name}>
          {providerName}
        </CustomText>
        <View style={styles.rating}>
          <Icon name="star" size={16} color={colors.warning} />
          <CustomText style={styles.soft}>
            {Number(avgProviderRating ?? 0).toFixed(1)} ({providerRatingCount ?? 0} reviews)
          </CustomText>
        </View>
      </View>
      {/* Services that the operator runs have no provider to write to. */}
      {booking.status !== 'completed' && !!booking.providerId && <ChatButton booking={booking} />}
    </View>
  );
}

/**
 * Relies on the caller's check that providerId is set, since the chat's route is opened with it as
 * the receiver. The name and picture travel along in the same parameters.
 */
function ChatButton({ booking }: { booking: ServiceBooking }) {
  const { providerId, providerName, providerProfileImage, pendingChatReadCount } = booking;
  const navigation = useServicesNavigation();
  const openChat = () =>
    navigation.navigate('ServiceChat', {
      receiverId: providerId,
      receiverName: providerName,
      receiverProfile: providerProfileImage,
    });
  // Only whether there are unread messages matters, not how many: 3 shows the dot, while 0 and a
  // missing count don't.
  const hasNews = Boolean(pendingChatReadCount);

  // The button holds nothing but an icon and a dot, so the label has to say in words what both
  // mean to a screen reader.
  return (
    <Press aria-label={hasNews ? 'Chat, new messages' : 'Chat'} onPress={openChat} style={styles.chat}>
      <Icon name="chat-processing-outline" size={22} color={colors.primary} />
      {hasNews && <View style={styles.dot} />}
    </Press>
  );
}

/**
 * The dot is taken out of the layout and pinned to the top right corner of the button, so it
 * doesn't move the icon when it appears. Its white border is part of the 14, which leaves 10 of
 * red.
 */
const styles = StyleSheet.create({
  picture: { width: 50, height: 50, backgroundColor: colors.skeletonDark, borderRadius: 25 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  soft: { color: colors.textMuted, fontSize: fontSizes.sm },
  chat: disc(44, colors.surface),
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 14,
    height: 14,
    backgroundColor: colors.danger,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 7,
  },
});
