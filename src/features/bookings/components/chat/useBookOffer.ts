import { resetServiceCheckout } from '@/core/store/serviceCheckoutSlice';
import { useAppDispatch } from '@/core/store/store';
import { openingInsteadOf, useServicesNavigation } from '@/core/utils/routes';
import { priceOfOffer, type ServiceChatMessage, stateOfOffer } from '@/features/chat/offers';

/** All forms share one draft, so those that are open below the chat would show the new booking. */
const FORMS = ['PreCheckout', 'ServiceCheckout', 'ServicePickAddress', 'DynamicPreCheckout'];

/** Returns how to book the offer in a message, or nothing when it can't be booked. */
export function useBookOffer(providerId: number) {
  const navigation = useServicesNavigation();
  const dispatch = useAppDispatch();

  return ({ id, senderId, offerDetails }: ServiceChatMessage) => {
    if (!offerDetails || senderId !== providerId || stateOfOffer(offerDetails) !== 'open') return;
    const orderPrice = priceOfOffer(offerDetails);
    if (orderPrice === null) return;
    return () => {
      dispatch(resetServiceCheckout());
      const params = {
        serviceId: Number(offerDetails.serviceId),
        providerId,
        pricePlanId: null,
        orderPrice,
        chatOfferMessageId: Number(id),
        chatOfferReceiverId: providerId,
      };
      navigation.dispatch(openingInsteadOf(FORMS, 'PreCheckout', params));
    };
  };
}
