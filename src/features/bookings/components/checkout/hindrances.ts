import { queryClient } from '@/core/api/queryClient';
import { type ChatOffer, hasSameTerms, priceOfOffer, stateOfOffer } from '@/features/chat/offers';
import { absenceOf } from '@/features/services/absenceOf';
import { serviceDetailsQuery } from '@/features/services/servicesApi';

type Hindrance = { title: string; message: string };

/** Asks whether the provider takes bookings now. Without this, the customer would pay for a refusal. */
export async function findAbsence(serviceId: number): Promise<Hindrance | null> {
  const page = await queryClient.fetchQuery({ ...serviceDetailsQuery(serviceId), retry: false });
  return page?.service.isAvailableForWork === 1 ? null : absenceOf(page?.service.providerName);
}

/**
 * An offer can be booked while its provider is offline, but only once, not after it was withdrawn, and only as the
 * customer has read it.
 */
export function findClosure(offer: ChatOffer | undefined, read: ChatOffer): Hindrance | null {
  if (offer && stateOfOffer(offer) === 'booked') {
    return { title: 'Booked', message: 'You have booked this offer already.' };
  }
  const isOpen = offer && stateOfOffer(offer) === 'open' && priceOfOffer(offer) !== null;
  if (!isOpen) return { title: 'Withdrawn Offer', message: 'The provider has withdrawn this offer.' };
  if (hasSameTerms(offer, read)) return null;
  return { title: 'Changed Offer', message: 'This offer has changed. Please read it again.' };
}
