import { useMutation, useQueryClient } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { post } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { showToast } from '@/core/utils/showToast';
import { withSent } from './conversations';
import { NOT_SENT } from './orderChatApi';
import type { ServiceChatSendRequest, ServiceConversation } from './types';

const sendServiceMessage = (message: ServiceChatSendRequest) =>
  post<{ dateAdded: string }>('/service/provider/chat/create', message);

/** Shows its failure itself. */
export function useSendServiceMessage() {
  const cache = useQueryClient();
  return useMutation({
    mutationFn: sendServiceMessage,
    onSuccess: ({ data }, message) => {
      cache.invalidateQueries({ queryKey: cacheKeys.serviceChat(message.senderId, message.receiverId) });
      cache.setQueryData<CachedList<ServiceConversation>>(
        cacheKeys.serviceConversations,
        (list) => list && withSent(list, { ...message, dateAdded: data?.dateAdded ?? '' }),
      );
    },
    onError: (failure) => showToast('error', 'Error', failureText(failure, NOT_SENT)),
  });
}
