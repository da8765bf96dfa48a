import { translate } from '@/core/i18n/translate';
import type { ServiceDraft } from '@/core/store/serviceCheckoutSlice';
import { completeAddress } from '@/core/utils/geocoding';
import { formatDate } from '@/core/utils/times';
import { TOO_EARLY } from '../../bookingRules';
import type { ServiceCost, ServiceCostRequest, UnpaidBooking } from '../../placingApi';
import type { OfferInChat } from '../../providerChatApi';

/** Null without a service, as in a draft that is booked already. */
export function toCostRequest(draft: ServiceDraft, userId: number): ServiceCostRequest | null {
  if (draft.serviceId === null) return null;
  return {
    providerServiceId: draft.serviceId,
    userId,
    voucherCodeId: null,
    isRedeemedPoint: draft.usePoints,
    tip: 0,
    pricePlanId: draft.pricePlanId || null,
  };
}

/** An offer from the chat costs what it says, and points change nothing. */
export function fixedCost(orderPrice: number | null): ServiceCost {
  const price = orderPrice ?? 0;
  return {
    orderPrice: price,
    convenienceFee: 0,
    priceByRedeemedPoints: 0,
    pointsUsedByOrder: 0,
    totalPrice: price,
  };
}

/** What keeps the customer from paying now, as a text for them. */
export function findObstacle({ paymentMethod, date }: ServiceDraft, now = Date.now()): string | null {
  if (!paymentMethod) return 'Please select a payment method';
  // The form may have been open since yesterday.
  return date && Date.parse(date) > now ? null : TOO_EARLY;
}

/**
 * `photos` are the addresses of the uploaded ones. Null when something is missing, which the form does not let
 * happen.
 */
export function toBooking(draft: ServiceDraft, userId: number, photos: string[]): UnpaidBooking | null {
  const { serviceId, providerId, date, latitude, longitude } = draft;
  if (!serviceId || !providerId || !date || latitude === null || longitude === null) return null;
  return {
    providerId,
    providerServiceId: serviceId,
    pricePlanId: draft.pricePlanId || null,
    ...(draft.orderPrice !== null && { orderPrice: draft.orderPrice }),
    userId,
    bookingTime: formatDate(new Date(date), 'yyyy-MM-dd HH:mm:ss'),
    lat: latitude,
    lng: longitude,
    address: draft.address,
    issueDetails: draft.issue,
    isRedeemedPoint: draft.usePoints,
    note: draft.technicianNote,
    tip: 0,
    ...(photos.length > 0 && { problemImages: photos }),
  };
}

/** The provider needs the address as text. In the draft it may follow later than the place. */
export async function withAddress(booking: UnpaidBooking): Promise<UnpaidBooking> {
  const { address, lat: latitude, lng: longitude } = booking;
  return { ...booking, address: await completeAddress({ address, latitude, longitude }) };
}

/** What is booked, for the payment. An offer can be booked only once, whatever the time and place. */
export function subjectOf(draft: ServiceDraft, offer: Pick<OfferInChat, 'messageId'> | undefined) {
  // Photos get other addresses when they are uploaded.
  const { paymentMethod, address, latitude, longitude, filledVersion, problemImages, ...rest } = draft;
  const { title, serviceId, date } = draft;
  const place = { lat: latitude ?? 0, lng: longitude ?? 0 };
  const visit = translate('payments.words.visitAt', {
    title: title || translate('payments.words.visit'),
    time: visitTime(new Date(date ?? '')),
  });
  return {
    id: offer ? { offer: offer.messageId } : [serviceId, date],
    places: offer ? [] : [place],
    isUnique: offer !== undefined,
    words: `${visit}${address && ` (${address})`}`,
    details: { ...rest, photos: problemImages.length, place: offer && place },
    address,
    method: paymentMethod,
  };
}

export const visitTime = (time: Date | string) => formatDate(time, 'EEE, dd MMM yyyy, hh:mm a');
