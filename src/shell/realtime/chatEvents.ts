import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshOrderChat, refreshServiceChat } from '@/core/api/refresh';
import { onUserChange } from '@/core/store/currentUser';
import { store } from '@/core/store/store';
import { changeUnreadCount } from '@/features/chat/changeUnreadCount';
import { chatName } from '@/features/chat/chatName';
import type { Chat } from '@/features/chat/chatPages';
import { changeConversations, withReceived } from '@/features/chat/conversations';
import type { EventContext, EventHandlers, SocketEvents } from './events';

type Message = SocketEvents['NEW_MESSAGE'];
type Provider = { providerId?: number; providerName?: string; providerProfileImage?: string };

export const chatEvents = {
  NEW_MESSAGE: {
    addressee: 'receiverId',
    ids: ['orderId', 'parcelId', 'senderId'],
    handle(message, context) {
      if (message.orderType === 'provider') newProviderMessage(message, context);
      else newRiderMessage(message, context);
    },
  },

  MESSAGE_UPDATE: {
    ids: ['senderId'],
    handle({ orderType, senderId }, { ownId }) {
      if (orderType !== 'provider') return;
      const queryKey = cacheKeys.serviceChat(ownId, senderId);
      queryClient.setQueryData<Chat>(queryKey, (chat) => chat && { ...chat, isOutdated: true });
      refreshServiceChat(ownId, senderId);
    },
  },
} satisfies Partial<EventHandlers>;

function newRiderMessage(message: Message, context: EventContext): void {
  const { navigate } = context;
  const { orderId, orderType, parcelId, trackingNumber } = message;
  if (orderId === undefined) return;
  refreshOrderChat(orderId);

  const isParcel = orderType !== 'food';
  const chat = { orderId, parcelId, isParcel, trackingNumber };
  changeUnreadCount(chat, (count) => count + 1);
  const name = chatName(isParcel ? 'parcel' : 'food', orderId);
  offerToView(name, context, () => navigate({ name: 'OrderChat', params: chat }));
}

function newProviderMessage(message: Message, context: EventContext): void {
  const { ownId, state, navigate } = context;
  const { senderId, orderId } = message;
  if (senderId === undefined) return;

  refreshServiceChat(ownId, senderId);
  const name = chatName('provider', senderId);
  const isRead = state.chat.activeChatOrderId === name;
  changeConversations((list) => withReceived(list, { ...message, senderId, isRead }));

  const booking = orderId ? queryClient.getQueryData<Provider>(cacheKeys.bookingDetails(orderId)) : undefined;
  const params = {
    receiverId: booking?.providerId || senderId,
    receiverName: booking?.providerName,
    receiverProfile: booking?.providerProfileImage,
    receiverType: 'provider',
  };
  offerToView(name, context, () =>
    navigate({ name: 'ServicesStack', params: { screen: 'ServiceChat', params } }),
  );
}

/** Each chat's newest message, and since when it can be read: not before its chat is open. */
const newest = new Map<string, { readableAt: number; view: () => void }>();
onUserChange(() => newest.clear());

store.subscribe(() => {
  const message = newest.get(store.getState().chat.activeChatOrderId ?? '');
  if (message) message.readableAt = Math.min(message.readableAt, Date.now());
});

const READING_MS = 5000;

/** Tells the user about a new message, unless its chat is open. Messages of other chats are told before or after it. */
function offerToView(chat: string, context: EventContext, view: () => void): void {
  const isOpen = context.state.chat.activeChatOrderId === chat;
  newest.set(chat, { readableAt: isOpen ? Date.now() : Number.POSITIVE_INFINITY, view });
  if (!isOpen) showNotice(chat, context, view, 4000);
}

/**
 * For an order that has just arrived. Its rider may have written where it is, and there was no time to read it: the chat
 * closes now, and the rating opens.
 */
export function offerLastWords(chat: string, context: EventContext): void {
  if (store.getState().chat.activeChatOrderId === chat) {
    const end = store.subscribe(() => {
      end();
      offerLastWords(chat, context);
    });
    return;
  }
  const last = newest.get(chat);
  if (last && Date.now() - last.readableAt < READING_MS) showNotice(chat, context, last.view, 10_000);
}

function showNotice(chat: string, context: EventContext, view: () => void, duration: number): void {
  const { showSnackbar, hideSnackbar } = context;
  const onPress = () => {
    hideSnackbar(chat);
    view();
  };
  showSnackbar({
    children: 'New message',
    duration,
    action: { label: 'View', onPress },
    // Leaves the buttons at the bottom free, such as that of a rating.
    wrapperStyle: { marginBottom: 100 },
    topic: chat,
  });
}
