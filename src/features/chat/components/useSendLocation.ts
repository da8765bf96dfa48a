import type { MapPoint } from '@/core/platform/types';
import { useUserId } from '@/core/store/currentUser';
import { useSendMessage } from '../orderChatApi';
import type { ChatRoutes } from '../routes';
import { useSendServiceMessage } from '../serviceChatApi';

/** Sends a place as a link to the chat that asked for it. */
export function useSendLocation({ receiverId, order }: ChatRoutes['SelectLocation']) {
  const senderId = useUserId();
  const { mutateAsync: sendToRider } = useSendMessage();
  const { mutateAsync: sendToProvider } = useSendServiceMessage();

  return async ({ lat, lng }: MapPoint): Promise<void> => {
    const link = { message: `https://www.google.com/maps?q=${lat},${lng}`, type: 'link' } as const;
    if (order) {
      const { orderId, isParcel } = order;
      const orderType = isParcel ? 'parcel' : 'food';
      await sendToRider({ ...link, senderId, receiverType: 'rider', orderId, receiverId, orderType });
    } else if (receiverId) {
      await sendToProvider({ ...link, receiverId });
    }
  };
}
