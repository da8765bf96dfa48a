import { useUserId } from '@/core/store/currentUser';
import { useUploadChatImage } from '@/features/chat/orderChatApi';
import { useSendServiceMessage } from '@/features/chat/serviceChatApi';
import type { useChat } from '@/features/chat/useChat';

/** Sends texts and photos to a provider. */
export function useSendToProvider(
  receiverId: number,
  chat: Pick<ReturnType<typeof useChat>, 'showWhileSending'>,
) {
  const senderId = useUserId();
  const { mutateAsync: send } = useSendServiceMessage();
  const { mutateAsync: upload, isPending: isUploading } = useUploadChatImage();

  function sendText(message: string): Promise<void> {
    const row = { message, senderId, receiverType: 'provider', type: 'normal' } as const;
    return chat.showWhileSending(row, send({ message, receiverId, type: 'normal' }));
  }

  async function sendPhoto(imageUri: string): Promise<void> {
    try {
      await send({ message: await upload({ imageUri }), receiverId, type: 'image' });
    } catch {
      // Both requests show their errors themselves.
    }
  }

  return { sendText, sendPhoto, isUploading };
}
