import { useUserId } from '@/core/store/currentUser';
import { useUploadChatImage } from '@/features/chat/orderChatApi';
import { useSendServiceMessage } from '@/features/chat/serviceChatApi';
import type { useChat } from '@/features/chat/useChat';

/** Sends texts and photos to a provider. */
export function useSendToProvider(
  receiverId: number,
  name: string,
  chat: Pick<ReturnType<typeof useChat>, 'showWhileSending'>,
) {
  const senderId = useUserId();
  const { mutateAsync: send } = useSendServiceMessage(name);
  const { mutateAsync: upload } = useUploadChatImage(name);

  function sendText(message: string): Promise<void> {
    const row = { message, senderId, receiverType: 'provider', type: 'normal' } as const;
    return chat.showWhileSending(row, send({ message, receiverId, type: 'normal' }));
  }

  function sendPhoto(imageUri: string): void {
    const row = { message: imageUri, senderId, receiverType: 'provider', type: 'image' } as const;
    const sending = upload({ imageUri }).then((message) => send({ message, receiverId, type: 'image' }));
    // Both requests show their errors themselves.
    chat.showWhileSending(row, sending).catch(() => {});
  }

  return { sendText, sendPhoto };
}
