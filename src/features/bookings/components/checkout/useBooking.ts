import { cacheKeys } from '@/core/api/cacheKeys';
import { handleApiError } from '@/core/api/handleApiError';
import { queryClient } from '@/core/api/queryClient';
import { useUserId } from '@/core/store/currentUser';
import { resetServiceCheckout, setServiceDetails } from '@/core/store/serviceCheckoutSlice';
import { store, useAppSelector } from '@/core/store/store';
import { useDialog } from '@/core/ui/DialogProvider';
import { bookingsTab } from '@/core/utils/bookingsTab';
import { RatingService } from '@/core/utils/RatingService';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { showToast } from '@/core/utils/showToast';
import { formatDate } from '@/core/utils/times';
import { usePayment } from '@/features/wallet/usePayment';
import {
  type BookingPurchase,
  createServiceBooking,
  findSameVisits,
  hasVisitEnded,
  type ServiceCost,
} from '../../placingApi';
import { findCachedOffer, markAsBooked } from '../../providerChatApi';
import { findObstacle, toBooking } from './bookingDraft';
import { findAbsence, findClosure } from './hindrances';
import { storePhotos } from './storePhotos';

type Price = { confirmPrice: () => Promise<ServiceCost | null>; refresh: () => unknown };

/** Pays for the booking in the draft, places it and opens the customer's bookings. */
export function useBooking({ confirmPrice, refresh }: Price) {
  const navigation = useServicesNavigation();
  const userId = useUserId();
  const draft = useAppSelector(({ serviceCheckout }) => serviceCheckout);
  const { chatOfferMessageId: messageId, chatOfferReceiverId: providerId } = useParams('ServiceCheckout');
  const { showMessageDialog } = useDialog();
  const refreshPending = () =>
    queryClient.invalidateQueries({ queryKey: cacheKeys.bookedServices(userId, 'pending') });
  const notCreated = 'An error occurred while creating your booking.';

  const { press, isPaying } = usePayment({
    kind: 'booking',
    request: createServiceBooking,
    search: { list: findSameVisits, hasEnded: hasVisitEnded },
    labels: { applePay: 'Service Booking', bank: 'Service Booking Payment' },
    closedAtBank: [],
    texts: {
      preparation: notCreated,
      payment: { refused: 'Failed to initialize payment', failed: 'An error occurred during payment.' },
      purchase: {
        refused: 'Failed to create booking.',
        failed: draft.paymentMethod === 'wallet' ? notCreated : 'Booking creation failed after payment.',
      },
    },
    tell: handleApiError,
    async onBought({ offer, hasLostPhotos }: BookingPurchase) {
      RatingService.trackPositiveAction();
      refreshPending();
      if (hasLostPhotos) tellAboutPhotos();
      if (offer) await markAsBooked(offer, userId);
    },
    leave() {
      navigation.reset({ index: 0, routes: [bookingsTab()] });
      // Not earlier: if the checkout was closed meanwhile, the draft holds another booking.
      store.dispatch(resetServiceCheckout());
    },
    reload() {
      refresh();
      // The answer may be lost although the visit was booked.
      refreshPending();
    },
  });

  /** Everything that takes time before the payment. Null when the customer can't or shouldn't pay now. */
  async function prepare() {
    const { serviceId, problemImages, paymentMethod, orderPrice } = draft;
    const offer = messageId && providerId ? findCachedOffer(userId, providerId, messageId) : undefined;
    const hindrance = orderPrice === null ? await findAbsence(serviceId ?? 0) : findClosure(offer);
    if (hindrance) {
      showMessageDialog(hindrance);
      return null;
    }
    const { stored, areSomeLost } = await storePhotos(serviceId ?? 0, problemImages);
    // Another attempt must not upload them again.
    if (!areSomeLost && store.getState().serviceCheckout.problemImages === problemImages) {
      store.dispatch(setServiceDetails({ problemImages: stored }));
    }
    const cost = await confirmPrice();
    if (!cost) return null;
    // After a payment at a bank, the app does not come back here.
    if (areSomeLost && paymentMethod === 'fpx') tellAboutPhotos();
    return {
      method: paymentMethod,
      amount: cost.totalPrice,
      purchase: {
        body: toBooking(draft, userId, stored),
        offer: offer && messageId && providerId ? { messageId, providerId, offer } : undefined,
        hasLostPhotos: areSomeLost,
      },
    };
  }

  function book() {
    const time = formatDate(new Date(draft.date ?? ''), 'EEE, dd MMM yyyy, hh:mm a');
    // An offer can be booked only once, whatever the time.
    const visit = messageId
      ? { id: { offer: messageId }, isUnique: true }
      : { id: [draft.serviceId, draft.date] };
    press({ ...visit, words: `your visit on ${time}` }, (pay) => {
      const obstacle = findObstacle(draft);
      if (obstacle) showToast('error', 'Error', obstacle);
      else pay(prepare);
    });
  }

  return { book, isBooking: isPaying };
}

const tellAboutPhotos = () => showToast('error', 'Error', 'Your photos could not be sent.');
