import type { CachedList } from '@/core/api/usePagedQuery';
import type { ChatMessageType, ServiceChatSendRequest, ServiceConversation } from './types';

/** How a message reads in a list of chats. */
export function getMessagePreviewText(type: ChatMessageType | undefined, message: string): string {
  if (type === 'image') return 'Photo';
  if (type === 'link') return 'Location';
  if (type === 'offer' || holdsOffer(message)) return 'Offer';
  return message;
}

/** Providers may send an offer as JSON text. */
function holdsOffer(message: string): boolean {
  try {
    const value = JSON.parse(message);
    return Boolean(value?.serviceId) && 'price' in value;
  } catch {
    return false;
  }
}

type Sent = Pick<ServiceChatSendRequest, 'receiverId' | 'message' | 'type'> & { dateAdded: string };

/** Updates the list of chats after sending a message: the chat moves to the top of its page. */
export function withSent(
  list: CachedList<ServiceConversation>,
  { receiverId, message, type, dateAdded }: Sent,
): CachedList<ServiceConversation> {
  const pages = list.pages.map((page) => {
    const records = page.data?.records ?? [];
    const current = records.find(({ providerId }) => providerId === receiverId);
    if (!page.data || !current) return page;
    const preview = getMessagePreviewText(type, message);
    const latest = { ...current, message: preview, type, lastMessageTime: dateAdded };
    const others = records.filter((other) => other !== current);
    return { ...page, data: { ...page.data, records: [latest, ...others] } };
  });
  return { ...list, pages };
}
