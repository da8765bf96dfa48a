import { useMutation, useQueryClient } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { post } from '@/core/api/requests';
import { showToast } from '@/core/utils/showToast';
import { changeConversations, withSent } from './conversations';
import { NOT_SENT } from './orderChatApi';
import type { ServiceChatSendRequest } from './types';

const sendServiceMessage = (message: ServiceChatSendRequest) =>
  post<{ dateAdded: string }>('/service/provider/chat/create', message);

/** Shows its failure itself. */
export function useSendServiceMessage() {
  const cache = useQueryClient();
  return useMutation({
    mutationFn: sendServiceMessage,
    onSuccess: ({ data }, message) => {
      cache.invalidateQueries({ queryKey: cacheKeys.serviceChat(message.senderId, message.receiverId) });
      const dateAdded = data?.dateAdded ?? new Date().toISOString();
      changeConversations(cache, (list) => withSent(list, { ...message, dateAdded }));
    },
    onError: (failure) => showToast('error', 'Error', failureText(failure, NOT_SENT)),
  });
}
