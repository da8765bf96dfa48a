import type { RootState } from '@/core/store/rootReducer';
import { formatDate } from '@/core/utils/times';
import { TOO_EARLY } from '../../bookingRules';
import type { ServiceCost, ServiceCostRequest, UnpaidBooking } from '../../placingApi';

export type BookingDraft = RootState['serviceCheckout'];

export function toCostRequest(draft: BookingDraft, userId: number): ServiceCostRequest {
  return {
    providerServiceId: draft.serviceId ?? 0,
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
export function findObstacle({ paymentMethod, date }: BookingDraft, now = Date.now()): string | null {
  if (!paymentMethod) return 'Please select a payment method';
  // The form may have been open since yesterday.
  return date && Date.parse(date) > now ? null : TOO_EARLY;
}

/** `photos` are the addresses of the uploaded ones. */
export function toBooking(draft: BookingDraft, userId: number, photos: string[]): UnpaidBooking {
  return {
    providerId: draft.providerId ?? 0,
    providerServiceId: draft.serviceId ?? 0,
    pricePlanId: draft.pricePlanId || null,
    ...(draft.orderPrice !== null && { orderPrice: draft.orderPrice }),
    userId,
    bookingTime: formatDate(new Date(draft.date ?? ''), 'yyyy-MM-dd HH:mm:ss'),
    lat: draft.latitude ?? 0,
    lng: draft.longitude ?? 0,
    // The text of a place on the map may come later than the place.
    address: draft.address || 'Unknown Location',
    issueDetails: draft.issue,
    isRedeemedPoint: draft.usePoints,
    note: draft.technicianNote,
    tip: 0,
    ...(photos.length > 0 && { problemImages: photos }),
  };
}
