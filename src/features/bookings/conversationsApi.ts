import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { fetchConversations } from '@/features/chat/conversations';

const serviceConversationsQuery = pagedQueryOptions({
  queryKey: cacheKeys.serviceConversations,
  request: fetchConversations,
});

export const useGetServiceConversationsQuery = ({ enabled = true } = {}) =>
  usePagedQuery({ ...serviceConversationsQuery, enabled });

/** The number of chats with unread messages. */
export function useGetUnreadConversationsCount() {
  return useQuery({
    queryKey: cacheKeys.unreadConversationsCount,
    queryFn: async () => {
      const { data } = await get<{ count: number }>('/service/provider/conversations/getUnReadChatCounts');
      return data?.count ?? 0;
    },
  });
}
