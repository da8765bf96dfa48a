import { useUserId } from '@/core/store/currentUser';
import { showError } from '@/core/utils/showError';
import { useSteady } from '@/core/utils/useSteady';
import { NOT_SENT, useSendMessage, useUploadChatImage } from '../orderChatApi';
import { orderTitle } from '../orderTitle';
import type { ChatRoutes } from '../routes';
import type { OrderChatMessage } from '../types';
import type { useChat } from '../useChat';

/** Sends texts and photos to the rider of an order. */
export function useSendToRider(
  { orderId, isParcel, parcelId }: ChatRoutes['OrderChat'],
  riderId: number | null | undefined,
  chat: ReturnType<typeof useChat<OrderChatMessage>>,
) {
  const senderId = useUserId();
  const { mutateAsync: send } = useSendMessage();
  const { mutateAsync: upload } = useUploadChatImage(orderTitle(orderId));
  const message = {
    senderId,
    receiverType: 'rider',
    orderId,
    receiverId: riderId,
    orderType: isParcel ? 'parcel' : 'food',
  } as const;

  function sendText(text: string): Promise<void> {
    const row = { message: text, senderId, receiverType: 'rider', type: 'text' } as const;
    return chat.showWhileSending(row, send({ ...message, message: text, ...(isParcel && { parcelId }) }));
  }

  /** `useSteady`, because the rider may become known while the photo is being taken. */
  const sendPhoto = useSteady((imageUri: string) => {
    if (!riderId) return showError(NOT_SENT);
    const row = { message: imageUri, senderId, receiverType: 'rider', type: 'image' } as const;
    const sending = upload({ imageUri, orderId }).then((address) =>
      send({ ...message, message: address, type: 'image' }),
    );
    // Both requests show their errors themselves.
    chat.showWhileSending(row, sending).catch(() => {});
  });

  return { sendText, sendPhoto };
}
