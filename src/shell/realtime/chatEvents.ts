import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import type { CachedList } from '@/core/api/usePagedQuery';
import { path } from '@/core/utils/path';
import { orderDetailsQuery } from '@/features/checkout/orderDetailsApi';
import type { EventContext, EventHandlers, SocketEvents } from './events';

type Message = SocketEvents['NEW_MESSAGE'];
type ChatRow = { id: number | string; message: string; senderId: number; dateAdded: string };
type Conversation = { providerId: number; unreadCount?: number };
type Provider = { providerId?: number; providerName?: string; providerProfileImage?: string };

export const chatEvents: EventHandlers<'NEW_MESSAGE' | 'MESSAGE_UPDATE'> = {
  NEW_MESSAGE(message, context) {
    if (message.orderType === 'provider') newProviderMessage(message, context);
    else newRiderMessage(message, context);
  },

  MESSAGE_UPDATE({ orderType, senderId }, { ownId, cache }) {
    if (orderType !== 'provider') return;
    cache.invalidateQueries({ queryKey: cacheKeys.serviceChat(ownId, senderId) });
  },
};

function newRiderMessage(message: Message, context: EventContext): void {
  const { cache, navigate } = context;
  const { orderId, orderType, parcelId, trackingNumber } = message;
  if (orderId === undefined) return;
  cache.invalidateQueries({ queryKey: cacheKeys.chat(orderId) });

  if (orderType === 'food') {
    cache.setQueryData(orderDetailsQuery(orderId).queryKey, (order) =>
      order?.riderInfo ? { ...order, riderInfo: oneMoreUnread(order.riderInfo) } : order,
    );
  } else if (trackingNumber) {
    cache.setQueryData(cacheKeys.parcelTrackingDetails(trackingNumber), (parcel?: Unread) =>
      parcel ? oneMoreUnread(parcel) : undefined,
    );
  }

  offerToView(orderId, context, () => {
    const params = { orderId, parcelId, isParcel: orderType !== 'food', trackingNumber };
    navigate({ name: 'OrderChat', params });
  });
}

type Unread = { pendingChatReadCount?: number };

function oneMoreUnread<Record extends Unread>(record: Record): Record {
  return { ...record, pendingChatReadCount: (record.pendingChatReadCount ?? 0) + 1 };
}

function newProviderMessage(message: Message, context: EventContext): void {
  const { ownId, state, cache, navigate } = context;
  const { senderId, orderId } = message;
  if (senderId === undefined) return;

  cache.setQueryData<CachedList<ChatRow>>(cacheKeys.serviceChat(ownId, senderId), (chat) =>
    withNewRow(chat, message, senderId),
  );
  const isRead = state.chat.activeChatOrderId === senderId;
  cache.setQueryData<CachedList<Conversation>>(cacheKeys.serviceConversations, (conversations) =>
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

/** The chat on screen needs no notice of its own messages. */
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

/** The message first on the first page, unless it is there already, by its id or sent within five seconds. */
function withNewRow(
  chat: CachedList<ChatRow> | undefined,
  { message, type = 'normal', receiverType }: Message,
  senderId: number,
): CachedList<ChatRow> | undefined {
  const [first, ...later] = chat?.pages ?? [];
  if (!chat || !first?.data) return chat;
  const now = new Date();
  const row = {
    id: `socket-${now.getTime()}-${senderId}`,
    message,
    senderId,
    receiverType,
    dateAdded: now.toISOString(),
    type,
  };
  const isSame = (other: ChatRow) =>
    other.id === row.id ||
    (other.message === message &&
      other.senderId === senderId &&
      Math.abs(Date.parse(other.dateAdded) - now.getTime()) < 5000);
  if (first.data.records.some(isSame)) return chat;
  const records = [row, ...first.data.records];
  return { ...chat, pages: [{ ...first, data: { ...first.data, records } }, ...later] };
}

/** The sender's conversation, brought up to date and first in the list. A new one is not made up. */
function withLatest(
  list: CachedList<Conversation> | undefined,
  { message, type = 'normal', senderId }: Message,
  isRead: boolean,
): CachedList<Conversation> | undefined {
  const all = list?.pages.flatMap(({ data }) => data?.records ?? []) ?? [];
  const current = all.find(({ providerId }) => providerId === senderId);
  if (!list || !current) return list;
  const latest = {
    ...current,
    message: type === 'image' ? 'Photo' : type === 'link' ? 'Location' : message,
    type,
    lastMessageTime: new Date().toISOString(),
    senderId,
    unreadCount: isRead ? current.unreadCount : (current.unreadCount ?? 0) + 1,
  };
  const pages = list.pages.map((page, index) => {
    if (!page.data) return page;
    const others = page.data.records.filter((other) => other !== current);
    const records = index === 0 ? [latest, ...others] : others;
    return { ...page, data: { ...page.data, records } };
  });
  return { ...list, pages };
}
