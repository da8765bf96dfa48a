import { handleApiError } from '@/core/api/handleApiError';
import { refreshPendingBookings } from '@/core/api/refresh';
import { useUserId } from '@/core/store/currentUser';
import { draftIn, resetServiceCheckout } from '@/core/store/serviceCheckoutSlice';
import { store } from '@/core/store/store';
import { useDialog } from '@/core/ui/DialogProvider';
import { bookingsTab } from '@/core/utils/bookingsTab';
import { useParams, useServicesNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { usePayment } from '@/features/payments/usePayment';
import { bookingSale, type ServiceCost, toUtc } from '../../placingApi';
import { useDraft } from '../useDraft';
import { findObstacle, subjectOf, toBooking, visitTime, withAddress } from './bookingDraft';
import { findAbsence } from './hindrances';
import { storePhotos } from './storePhotos';
import { useConfirmOffer } from './useConfirmOffer';

type Price = { confirmPrice: () => Promise<ServiceCost | null>; refresh: () => unknown };

/** Pays for the booking in the draft and places it. */
export function useBooking({ confirmPrice, refresh }: Price) {
  const navigation = useServicesNavigation();
  const whenInFront = useWhenInFront();
  const userId = useUserId();
  const { key, draft, change } = useDraft();
  const { chatOffer } = useParams('ServiceCheckout');
  const { showMessageDialog } = useDialog();
  const confirmOffer = useConfirmOffer();
  const notCreated = 'An error occurred while creating your booking.';

  const { press, isPaying, canLeave } = usePayment({
    sale: bookingSale,
    labels: { applePay: 'Service Booking', bank: 'Service Booking Payment' },
    texts: {
      preparation: notCreated,
      payment: { refused: 'Failed to initialize payment', failed: 'An error occurred during payment.' },
      purchase: 'Failed to create booking.',
    },
    tell: handleApiError,
    onPressedBought({ body, hasLostPhotos }, _id, isOver) {
      if (isOver) return;
      // The time matters: an earlier press may have booked the offer for another one.
      if (hasLostPhotos) tellAboutPhotos();
      else showToast('success', 'Success', `Your visit on ${visitTime(toUtc(body.bookingTime))} is booked.`);
    },
    leave() {
      navigation.reset({ index: 0, routes: [bookingsTab()] });
      store.dispatch(resetServiceCheckout(key));
    },
    reload(after) {
      if (after !== 'unanswered') refresh();
      // The answer may be lost although the visit was booked.
      refreshPendingBookings(userId);
    },
  });

  /** Everything that takes time before the payment. Null when the customer can't or shouldn't pay now. */
  async function prepare() {
    const { serviceId, problemImages, paymentMethod } = draft;
    if (serviceId === null) return null;
    const absence = chatOffer ? null : await findAbsence(serviceId);
    if (absence) {
      whenInFront(() => showMessageDialog(absence));
      return null;
    }
    const { stored, areSomeLost } = await storePhotos(serviceId, problemImages);
    // Another attempt must not upload them again.
    if (!areSomeLost && draftIn(store.getState().serviceCheckout, key).problemImages === problemImages) {
      change({ problemImages: stored });
    }
    const offer = chatOffer ? await confirmOffer(chatOffer) : undefined;
    if (offer === null) return null;
    const booking = toBooking(draft, userId, stored);
    if (!booking) return null;
    const body = await withAddress(booking);
    return {
      method: paymentMethod,
      purchase: { body, offer, hasLostPhotos: areSomeLost },
      async confirmPrice() {
        const cost = await confirmPrice();
        // After a payment at a bank, the app does not come back here.
        if (cost && areSomeLost && paymentMethod === 'fpx') tellAboutPhotos();
        return cost?.totalPrice ?? null;
      },
    };
  }

  const book = () =>
    press(subjectOf(draft, chatOffer), (pay) => {
      const obstacle = findObstacle(draft);
      return obstacle ? showError(obstacle) : pay(prepare);
    });

  return { book, isPaying, canLeave };
}

const tellAboutPhotos = () => showError('Your photos could not be sent.');
