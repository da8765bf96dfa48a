import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { changeUnreadCount } from '@/features/chat/changeUnreadCount';
import type { Chat } from '@/features/chat/chatPages';
import { getMessagePreviewText } from '@/features/chat/conversations';
import type { OrderChatMessage, ServiceConversation } from '@/features/chat/types';
import type { EventContext, EventHandlers, SocketEvents } from './events';

type Message = SocketEvents['NEW_MESSAGE'];
type Provider = { providerId?: number; providerName?: string; providerProfileImage?: string };

export const chatEvents: EventHandlers<'NEW_MESSAGE' | 'MESSAGE_UPDATE'> = {
  NEW_MESSAGE(message, context) {
    if (message.orderType === 'provider') newProviderMessage(message, context);
    else newRiderMessage(message, context);
  },

  MESSAGE_UPDATE({ orderType, senderId }, { ownId, cache }) {
    if (orderType !== 'provider') return;
    const queryKey = cacheKeys.serviceChat(ownId, senderId);
    cache.setQueryData<Chat>(queryKey, (chat) => chat && { ...chat, isOutdated: true });
    cache.invalidateQueries({ queryKey });
  },
};

function newRiderMessage(message: Message, context: EventContext): void {
  const { cache, navigate } = context;
  const { orderId, orderType, parcelId, trackingNumber } = message;
  if (orderId === undefined) return;
  cache.invalidateQueries({ queryKey: cacheKeys.chat(orderId) });

  const chat = { orderId, parcelId, isParcel: orderType !== 'food', trackingNumber };
  changeUnreadCount(cache, chat, (count) => count + 1);
  offerToView(orderId, context, () => navigate({ name: 'OrderChat', params: chat }));
}

function newProviderMessage(message: Message, context: EventContext): void {
  const { ownId, state, cache, navigate } = context;
  const { senderId, orderId } = message;
  if (senderId === undefined) return;

  cache.setQueryData<Chat>(
    cacheKeys.serviceChat(ownId, senderId),
    (chat) => chat && withNewRow(chat, message, senderId),
  );
  const isRead = state.chat.activeChatOrderId === senderId;
  cache.setQueryData<CachedList<ServiceConversation>>(cacheKeys.serviceConversations, (conversations) =>
    withLatest(conversations, message, isRead),
  );

  const booking = orderId ? cache.getQueryData<Provider>(cacheKeys.bookingDetails(orderId)) : undefined;
  offerToView(senderId, context, async () => {
    const provider = booking ?? (await fetchProvider(orderId));
    const params = {
      receiverId: provider?.providerId || senderId,
      receiverName: provider?.providerName || 'Provider',
      receiverProfile: provider?.providerProfileImage,
      receiverType: 'provider',
    };
    navigate({ name: 'ServicesStack', params: { screen: 'ServiceChat', params } });
  });
}

/** Tells the user about a new message, unless its chat is open. */
function offerToView(chatId: number, context: EventContext, view: () => void): void {
  const { state, showSnackbar, hideSnackbar } = context;
  if (state.chat.activeChatOrderId === chatId) return;
  const onPress = () => {
    hideSnackbar();
    view();
  };
  showSnackbar({
    children: 'New message',
    duration: 4000,
    action: { label: 'View', onPress },
    wrapperStyle: { marginBottom: 100 },
  });
}

async function fetchProvider(bookingId?: number): Promise<Provider | null> {
  if (!bookingId) return null;
  try {
    return (await get<Provider>(path`/service/provider/bookings/getById/${bookingId}`)).data;
  } catch {
    return null;
  }
}

/** Adds the message, unless the chat has it already: same text, sent within five seconds. */
function withNewRow(chat: Chat, { message, type = 'normal', receiverType }: Message, senderId: number): Chat {
  const now = new Date();
  const isSame = (other: OrderChatMessage) =>
    other.message === message &&
    other.senderId === senderId &&
    Math.abs(Date.parse(other.dateAdded) - now.getTime()) < 5000;
  if (chat.messages.some(isSame)) return chat;
  const row: OrderChatMessage = {
    id: `socket-${now.getTime()}-${senderId}`,
    message,
    senderId,
    receiverType,
    dateAdded: now.toISOString(),
    type,
  };
  return { ...chat, messages: [row, ...chat.messages] };
}

/** Updates the sender's conversation and moves it to the top. An unknown one is ignored. */
function withLatest(
  list: CachedList<ServiceConversation> | undefined,
  { message, type = 'normal', senderId }: Message,
  isRead: boolean,
): CachedList<ServiceConversation> | undefined {
  const all = list?.pages.flatMap(({ data }) => data?.records ?? []) ?? [];
  const current = all.find(({ providerId }) => providerId === senderId);
  if (!list || !current) return list;
  const latest = {
    ...current,
    message: getMessagePreviewText(type, message),
    type,
    lastMessageTime: new Date().toISOString(),
    senderId,
    unreadCount: isRead ? current.unreadCount : current.unreadCount + 1,
  };
  const pages = list.pages.map((page, index) => {
    if (!page.data) return page;
    const others = page.data.records.filter((other) => other !== current);
    const records = index === 0 ? [latest, ...others] : others;
    return { ...page, data: { ...page.data, records } };
  });
  return { ...list, pages };
}
