import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshLoading } from '@/core/api/refresh';
import { get } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import type { CachedList } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { readOffer } from './offers';
import type { ChatMessageType, ServiceChatSendRequest, ServiceConversation } from './types';

export const fetchConversations = (page: number) =>
  get<PagedRecords<ServiceConversation>>(path`/service/provider/conversations/getAll/byUserId/10/${page}`);

/** How a message reads in a list of chats. */
export function getMessagePreviewText(type: ChatMessageType | undefined, message: string): string {
  if (type === 'image') return 'Photo';
  if (type === 'link') return 'Location';
  if (type === 'offer' || readOffer({ type, message })) return 'Offer';
  return message;
}

type List = CachedList<ServiceConversation>;

/**
 * Changes the cached list of chats. Without a change, the list doesn't know the chat yet, or there is a newer
 * message: then it is loaded again.
 */
export function changeConversations(change: (list: List) => List): void {
  const queryKey = cacheKeys.serviceConversations;
  const list = queryClient.getQueryData<List>(queryKey);
  const changed = list && change(list);
  if (changed === list) {
    queryClient.invalidateQueries({ queryKey });
  } else {
    queryClient.setQueryData(queryKey, changed);
    refreshLoading(queryKey);
  }
}

type Sent = Pick<ServiceChatSendRequest, 'receiverId' | 'message' | 'type'> & { dateAdded: string };

/**
 * After sending a message, the chat moves to the top of its page. The provider's answer may have come first:
 * then the list stays as it is.
 */
export function withSent(list: List, { receiverId, message, type, dateAdded }: Sent): List {
  const current = findChat(list, receiverId);
  if (!current || Date.parse(current.lastMessageTime) > Date.parse(dateAdded)) return list;
  const preview = getMessagePreviewText(type, message);
  const latest = { ...current, message: preview, type, lastMessageTime: dateAdded };
  return withRecords(list, (records) =>
    records.includes(current) ? [latest, ...records.filter((other) => other !== current)] : records,
  );
}

type Received = { senderId: number; message: string; type?: ChatMessageType; isRead: boolean };

/** After receiving a message, the chat moves to the top of the list. */
export function withReceived(list: List, { senderId, message, type = 'normal', isRead }: Received): List {
  const current = findChat(list, senderId);
  if (!current) return list;
  const latest = {
    ...current,
    message: getMessagePreviewText(type, message),
    type,
    lastMessageTime: new Date().toISOString(),
    senderId,
    unreadCount: (current.unreadCount ?? 0) + (isRead ? 0 : 1),
  };
  return withRecords(list, (records, page) => {
    const others = records.filter((other) => other !== current);
    return page === 0 ? [latest, ...others] : others;
  });
}

function findChat({ pages }: List, providerId: number): ServiceConversation | undefined {
  return pages.flatMap(({ data }) => data?.records ?? []).find((chat) => chat.providerId === providerId);
}

function withRecords(
  list: List,
  change: (records: ServiceConversation[], page: number) => ServiceConversation[],
): List {
  const pages = list.pages.map((page, index) =>
    page.data?.records
      ? { ...page, data: { ...page.data, records: change(page.data.records, index) } }
      : page,
  );
  return { ...list, pages };
}
