import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import type { CachedList } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { type Chat, PAGE_SIZE } from '@/features/chat/chatPages';
import { type ChatOffer, type ServiceChatMessage, withOffer } from '@/features/chat/offers';
import type { ServiceConversation } from '@/features/chat/types';

async function fetchServiceChatMessages(p_user_id: number, p_provider_id: number, page: number) {
  const url = path`/service/provider/chat/getAll/${PAGE_SIZE}/${page}`;
  const reply = await post<PagedRecords<ServiceChatMessage>>(url, { p_user_id, p_provider_id });
  return { ...reply, data: reply.data && { ...reply.data, records: reply.data.records.map(withOffer) } };
}

/** Options for `useChat`. */
export const serviceChat = (userId: number, providerId: number) => ({
  queryKey: cacheKeys.serviceChat(userId, providerId),
  request: (page: number) => fetchServiceChatMessages(userId, providerId, page),
});

const cachedChat = (userId: number, providerId: number) =>
  queryClient.getQueryData<Chat<ServiceChatMessage>>(cacheKeys.serviceChat(userId, providerId));

/** The offer as the chat last showed it. */
export function findCachedOffer(userId: number, providerId: number, messageId: number) {
  return cachedChat(userId, providerId)?.messages.find(({ id }) => id === messageId)?.offerDetails;
}

export type BookedOffer = { messageId: number; providerId: number; offer: ChatOffer };

/** Marks an offer in the chat as booked. Failures are only logged: the booking itself stands. */
export async function markAsBooked(
  { messageId, providerId, offer }: BookedOffer,
  userId: number,
): Promise<void> {
  const offerDetails = { ...offer, isBooked: true };
  const message = JSON.stringify(offerDetails);
  try {
    const url = path`/service/provider/chat/update/byId/${messageId}`;
    await post(url, { message, receiverId: providerId }, { anyStatus: true });
  } catch (failure) {
    return print('An error occurred while updating chat message.', failure);
  }
  const chat = cachedChat(userId, providerId);
  if (!chat) return;
  const messages = chat.messages.map((row) =>
    row.id === messageId ? { ...row, message, offerDetails } : row,
  );
  queryClient.setQueryData(cacheKeys.serviceChat(userId, providerId), { ...chat, messages });
}

/** Marks the messages of a provider as read, here and on the backend. */
export async function readAllServiceMessages(providerId: number): Promise<void> {
  try {
    await post('/service/provider/chat/update/allMessagesRead', { senderId: providerId });
  } catch (failure) {
    print('An error occurred while reading all service messages.', (failure as Error).message);
    throw failure;
  }
  queryClient.setQueryData<CachedList<ServiceConversation>>(cacheKeys.serviceConversations, (list) =>
    changeRecords(list, (chat) =>
      chat.providerId === providerId ? { ...chat, unreadCount: 0, lastMessageIsRead: 1 } : chat,
    ),
  );
  queryClient.invalidateQueries({ queryKey: cacheKeys.unreadConversationsCount });
  // They say whether there are new messages.
  queryClient.invalidateQueries({ queryKey: cacheKeys.allBookingDetails });
}
