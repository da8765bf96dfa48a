import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';

/** The number of provider chats with unread messages. */
export function useGetUnreadConversationsCount() {
  return useQuery({
    queryKey: cacheKeys.unreadConversationsCount,
    queryFn: async () => {
      const { data } = await get<{ count: number }>('/service/provider/conversations/getUnReadChatCounts');
      return data?.count ?? 0;
    },
  });
}
