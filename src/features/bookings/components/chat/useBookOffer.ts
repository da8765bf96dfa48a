import { useServicesNavigation } from '@/core/utils/routes';
import { priceOfOffer, type ServiceChatMessage, stateOfOffer } from '@/features/chat/offers';

/** Returns how to book the offer in a message, or nothing when it can't be booked. */
export function useBookOffer(providerId: number) {
  const navigation = useServicesNavigation();

  return ({ id, senderId, offerDetails }: ServiceChatMessage) => {
    if (!offerDetails || senderId !== providerId || stateOfOffer(offerDetails) !== 'open') return;
    const orderPrice = priceOfOffer(offerDetails);
    if (orderPrice === null) return;
    return () =>
      navigation.navigate('PreCheckout', {
        // The same when the offer has changed, so that the form stays filled in. Other drafts have positive keys.
        draft: -Number(id),
        serviceId: Number(offerDetails.serviceId),
        providerId,
        title: offerDetails.title,
        pricePlanId: null,
        orderPrice,
        chatOffer: { messageId: Number(id), providerId, offer: offerDetails },
      });
  };
}
