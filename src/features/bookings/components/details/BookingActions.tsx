/*
 * Offers rating, dispute and cancellation, each only while the booking rules allow it. Rating and
 * dispute just open another screen with the booking as its parameter. Cancelling asks first, then
 * sends the new status and leaves the screen.
 */
import { useState } from 'react';
import { Refusal } from '@/core/api/Refusal';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ConfirmationDialog } from '@/core/ui/ConfirmationDialog';
import { FooterBar, FooterButton } from '@/core/ui/FooterBar';
import { useServicesNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';
import { canCancel, canDispute, canRate } from '../../bookingRules';
import { useUpdateBookingStatus } from '../../bookingsApi';
import type { ServiceBooking } from '../../types';

/** What the customer can do about a booking now. */
export function BookingActions({ booking }: { booking: ServiceBooking }) {
  const navigation = useServicesNavigation();
  return (
    <>
      {(canRate(booking) || canDispute(booking)) && (
        <FooterBar>
          {canRate(booking) && (
            <FooterButton
              label="Rate Provider"
              icon="star"
              onPress={() => navigation.navigate('ProviderRating', { booking })}
            />
          )}
          {canDispute(booking) && (
            <FooterButton
              label="Dispute"
              icon="alert-circle"
              color={colors.danger}
              isOutlined
              onPress={() => navigation.navigate('Report', { booking })}
            />
          )}
        </FooterBar>
      )}
      <Cancellation booking={booking} />
    </>
  );
}

/**
 * Is rendered whatever the rules say and checks canCancel itself, both for the button and for the
 * dialog. If the booking can no longer be cancelled while the question is open, the dialog
 * therefore disappears with the button.
 */
function Cancellation({ booking }: { booking: ServiceBooking }) {
  const t = useTranslate();
  const navigation = useServicesNavigation();
  const [isAsking, setIsAsking] = useState(false);
  const { mutateAsync: updateStatus } = useUpdateBookingStatus();
  const { isRunning, run } = useOneRun();

  // A failure other than a Refusal returns early, so isAsking stays true and the dialog remains
  // open for another try.
  async function cancel() {
    try {
      await updateStatus({ bookingId: booking.id, status: 'cancelled' });
    } catch (failure) {
      // After a lost request the customer can try again; a refused one won't be accepted later either.
      if (!(failure instanceof Refusal)) return;
    }
    // Reached after a success and after a refusal alike: in both cases asking again would be of no
    // use.
    setIsAsking(false);
    // The request may end when the customer is already on another screen; the navigation is then
    // left alone.
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <>
      {canCancel(booking) && (
        <FooterBar>
          <FooterButton
            label="Cancel Booking"
            color={colors.danger}
            isOutlined
            loading={isRunning}
            onPress={() => setIsAsking(true)}
          />
        </FooterBar>
      )}
      <ConfirmationDialog
        visible={isAsking && canCancel(booking)}
        title="Cancel Booking"
        message="Are you sure you want to cancel this booking? This action cannot be undone."
        confirmText="Cancel Booking"
        cancelText={t('alert.doNotCancel')}
        loading={isRunning}
        onDismiss={() => setIsAsking(false)}
        onConfirm={() => run(cancel)}
      />
    </>
  );
}
