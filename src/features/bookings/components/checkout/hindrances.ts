import { queryClient } from '@/core/api/queryClient';
import { type ChatOffer, priceOfOffer, stateOfOffer } from '@/features/chat/offers';
import { absenceOf } from '@/features/services/absenceOf';
import { serviceDetailsQuery } from '@/features/services/servicesApi';

type Hindrance = { title: string; message: string };

/** Asks whether the provider takes bookings now. Without this, the customer would pay for a refusal. */
export async function findAbsence(serviceId: number): Promise<Hindrance | null> {
  const page = await queryClient.fetchQuery({ ...serviceDetailsQuery(serviceId), retry: false });
  return page?.service.isAvailableForWork === 1 ? null : absenceOf(page?.service.providerName);
}

/** An offer can be booked while its provider is offline, but only once, and not after it was withdrawn. */
export function findClosure(offer: ChatOffer | undefined): Hindrance | null {
  if (offer && stateOfOffer(offer) === 'booked') {
    return { title: 'Booked', message: 'You have booked this offer already.' };
  }
  const isOpen = offer && stateOfOffer(offer) === 'open' && priceOfOffer(offer) !== null;
  return isOpen ? null : { title: 'Withdrawn Offer', message: 'The provider has withdrawn this offer.' };
}
