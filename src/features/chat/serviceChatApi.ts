import { useMutation, useQueryClient } from '@tanstack/react-query';
import { failureText } from '@/core/api/failureText';
import { refreshServiceChat } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { useUserId } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { showError } from '@/core/utils/showError';
import { changeConversations, withSent } from './conversations';
import { NOT_SENT } from './orderChatApi';
import type { ServiceChatSendRequest } from './types';

const sendServiceMessage = (message: ServiceChatSendRequest) =>
  post<{ dateAdded: string }>('/service/provider/chat/create', message);

/** Sends a message of the customer to a provider. Shows its failure itself. */
export function useSendServiceMessage() {
  const cache = useQueryClient();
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
    onSuccess: ({ data }, message) => {
      refreshServiceChat(senderId, message.receiverId, cache);
      const dateAdded = data?.dateAdded ?? new Date().toISOString();
      changeConversations(cache, (list) => withSent(list, { ...message, dateAdded }));
    },
    onError: (failure) => showError(failureText(failure, NOT_SENT)),
  });
}
