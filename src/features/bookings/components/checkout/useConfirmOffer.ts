import { useUserId } from '@/core/store/currentUser';
import { useDialog } from '@/core/ui/DialogProvider';
import { useServicesNavigation, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { priceOfOffer } from '@/features/chat/offers';
import { newTotalText } from '@/features/payments/usePrice';
import { fetchOffer, type OfferInChat } from '../../providerChatApi';
import { useDraft } from '../useDraft';
import { findClosure } from './hindrances';

/**
 * Reads the offer from the chat once more before it is paid. Resolves with null when it has changed: its new price
 * then shows, or the chat with the reason why it can't be booked like this.
 */
export function useConfirmOffer() {
  const navigation = useServicesNavigation();
  const whenInFront = useWhenInFront();
  const userId = useUserId();
  const { draft, change } = useDraft();
  const { showMessageDialog } = useDialog();

  return async ({ messageId, providerId, offer: read }: OfferInChat): Promise<OfferInChat | null> => {
    const offer = await fetchOffer(userId, providerId, messageId);
    const closure = findClosure(offer, read);
    if (!offer || closure) {
      whenInFront(() => {
        navigation.popTo('ServiceChat', { receiverId: providerId }, { merge: true });
        if (closure) showMessageDialog(closure);
      });
      return null;
    }
    const orderPrice = priceOfOffer(offer);
    if (orderPrice === draft.orderPrice) return { messageId, providerId, offer };
    change({ orderPrice });
    showError(newTotalText(orderPrice), { visibleFor: 4000 });
    return null;
  };
}
