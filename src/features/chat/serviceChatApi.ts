import { useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { refreshServiceChat } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { useUserId } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { arrivalCheck } from './arrivalCheck';
import { PAGE_SIZE } from './chatPages';
import { changeConversations, withSent } from './conversations';
import { NOT_SENT } from './orderChatApi';
import type { OrderChatMessage, ServiceChatSendRequest } from './types';

export const fetchServiceMessages = (p_user_id: number, p_provider_id: number, page: number) =>
  post<PagedRecords<OrderChatMessage>>(path`/service/provider/chat/getAll/${PAGE_SIZE}/${page}`, {
    p_user_id,
    p_provider_id,
  });

function sendServiceMessage(message: ServiceChatSendRequest) {
  const { senderId, receiverId } = message;
  const chat = {
    queryKey: cacheKeys.serviceChat(senderId, receiverId),
    request: (page: number) => fetchServiceMessages(senderId, receiverId, page),
  };
  const sending = post<{ dateAdded: string }>('/service/provider/chat/create', message);
  return sendOnce(sending, arrivalCheck(message, chat));
}

/** Sends a message of the customer to a provider. Shows its failure itself, with the provider's name if it is given. */
export function useSendServiceMessage(title?: string) {
  const senderId = useUserId();
  const user = useAppSelector(({ auth }) => auth.user);
  const sender = {
    senderId,
    receiverType: 'provider',
    userName: user?.name || user?.userName,
    userProfile: user?.profileImage || user?.profileUrl,
  } as const;

  return useMutation({
    mutationFn: (message: Pick<ServiceChatSendRequest, 'message' | 'receiverId' | 'type'>) =>
      sendServiceMessage({ ...message, ...sender }),
    onSuccess: (reply, message) => {
      refreshServiceChat(senderId, message.receiverId);
      const dateAdded = reply?.data?.dateAdded ?? new Date().toISOString();
      changeConversations((list) => withSent(list, { ...message, dateAdded }));
    },
    onError: (failure) => showError(failureText(failure, NOT_SENT), { title }),
  });
}
