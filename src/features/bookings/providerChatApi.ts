import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { storage } from '@/core/platform/storage';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { type Chat, PAGE_SIZE } from '@/features/chat/chatPages';
import { type ChatOffer, type ServiceChatMessage, stateOfOffer, withOffer } from '@/features/chat/offers';
import { fetchServiceMessages } from '@/features/chat/serviceChatApi';
import type { ServiceConversation } from '@/features/chat/types';

async function fetchServiceChatMessages(userId: number, providerId: number, page: number) {
  const reply = await fetchServiceMessages(userId, providerId, page);
  if (!reply.data) return { ...reply, data: null };
  const rows = reply.data.records.map(withOffer).map((row) => withMark(row, userId, providerId));
  return { ...reply, data: { ...reply.data, records: await Promise.all(rows) } };
}

/** Options for `useChat`. */
export const serviceChat = (userId: number, providerId: number) => ({
  queryKey: cacheKeys.serviceChat(userId, providerId),
  request: (page: number) => fetchServiceChatMessages(userId, providerId, page),
});

/**
 * The offer in a message as the chat has it now. The message may be older than what the chat has loaded. Missing
 * when it is gone.
 */
export async function fetchOffer(
  userId: number,
  providerId: number,
  messageId: number,
): Promise<ChatOffer | undefined> {
  for (let page = 1; ; page += 1) {
    const { data } = await fetchServiceChatMessages(userId, providerId, page);
    if (!data) throw new Error();
    const offer = data.records.find(({ id }) => Number(id) === messageId)?.offerDetails;
    if (offer) showInChat({ messageId, providerId, offer }, userId);
    if (offer || page * PAGE_SIZE >= data.total) return offer;
  }
}

export type OfferInChat = { messageId: number; providerId: number; offer: ChatOffer };

/** Where the device keeps that an offer is booked until the backend knows it too. */
const markKey = (userId: number, messageId: number | string) => `bookedOffer.${userId}.${messageId}`;

/**
 * Marks an offer in the chat as booked. It can be sold only once: if the backend can't be told now, the offer reads
 * "Booked" here all the same, and each load of the chat tells it again.
 */
export async function markAsBooked(booked: OfferInChat, userId: number): Promise<void> {
  await storage.keepValue(markKey(userId, booked.messageId), true);
  showInChat({ ...booked, offer: asBooked(booked.offer) }, userId);
  await deliverMark(booked, userId).catch(() => {});
}

/** Tells the backend that an offer is booked, if only this device knows it. Rejects while that is not possible. */
export async function deliverMark(
  { messageId, providerId, offer }: OfferInChat,
  userId: number,
): Promise<void> {
  if (!(await storage.getValue(markKey(userId, messageId)))) return;
  try {
    const url = path`/service/provider/chat/update/byId/${messageId}`;
    await post(url, { message: JSON.stringify(asBooked(offer)), receiverId: providerId });
    await storage.removeItem(markKey(userId, messageId));
  } catch (failure) {
    print('An error occurred while updating chat message.', (failure as Error).message);
    throw failure;
  }
}

const asBooked = (offer: ChatOffer): ChatOffer => ({ ...offer, isBooked: true });

async function withMark(row: ServiceChatMessage, userId: number, providerId: number) {
  const { offerDetails } = row;
  if (!offerDetails || stateOfOffer(offerDetails) === 'booked') return row;
  if (!(await storage.getValue(markKey(userId, row.id)))) return row;
  deliverMark({ messageId: Number(row.id), providerId, offer: offerDetails }, userId).catch(() => {});
  return { ...row, offerDetails: asBooked(offerDetails) };
}

function showInChat({ messageId, providerId, offer }: OfferInChat, userId: number): void {
  const change = (row: ServiceChatMessage): ServiceChatMessage =>
    Number(row.id) === messageId ? { ...row, message: JSON.stringify(offer), offerDetails: offer } : row;
  queryClient.setQueryData<Chat<ServiceChatMessage>>(
    cacheKeys.serviceChat(userId, providerId),
    (chat) => chat && { ...chat, messages: chat.messages.map(change) },
  );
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
