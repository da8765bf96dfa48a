/*
 * Draws the bar from which a service is booked, with an optional chat button beside the main one.
 * A press on the main button has one of three outcomes: the reason why booking is impossible, the
 * sign-in, or the booking itself. The parent supplies the first and the last, and the sign-in is
 * handled here.
 */
import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useIsGuest } from '@/core/store/currentUser';
import { CustomText } from '@/core/ui/CustomText';
import { FooterBar } from '@/core/ui/FooterBar';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { useAppNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';

type Props = {
  /** Opens a chat. */
  contact?: { label: string; onPress: () => void };
  /** Guests are sent to the sign-in instead. */
  onBook: () => void;
  /** When given, the service can't be booked now, and this tells why. */
  onUnavailable?: () => void;
};

/** The footer of a service's page. */
export function BookingFooter({ contact, onBook, onUnavailable }: Props) {
  const navigation = useAppNavigation();
  const isGuest = useIsGuest();

  // The toast comes along with the change of screen, to tell the guest why the sign-in opens.
  function signIn() {
    showToast('info', 'Login Required', 'Please login to book this service');
    navigation.navigate('AuthStack');
  }

  // The order of the choice matters: onUnavailable goes before the guest check, so a guest isn't
  // sent to sign in for a service that can't be booked anyway. The button is greyed then but stays
  // pressable, as the press gives the reason.
  return (
    <FooterBar>
      {contact && (
        <Press aria-label={contact.label} hitSlop={8} onPress={contact.onPress} style={styles.contact}>
          <Icon name="chat" size={28} color={colors.primary} />
        </Press>
      )}
      <Press
        onPress={onUnavailable ?? (isGuest ? signIn : onBook)}
        style={[styles.book, onUnavailable && styles.unavailable]}
      >
        <CustomText style={styles.label}>{isGuest ? 'Login to booking' : 'Book Now'}</CustomText>
      </Press>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  contact: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  book: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    borderRadius: 24,
  },
  unavailable: { backgroundColor: colors.textMuted, opacity: 0.5 },
  label: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
