import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { refreshOrderChat, refreshServiceChat } from '@/core/api/refresh';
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

/** Tells the user about a new message, unless its chat is open. Messages of other chats are told before or after it. */
function offerToView(chat: string, context: EventContext, view: () => void): void {
  const { state, showSnackbar, hideSnackbar } = context;
  if (state.chat.activeChatOrderId === chat) return;
  const onPress = () => {
    hideSnackbar(chat);
    view();
  };
  showSnackbar({
    children: 'New message',
    duration: 4000,
    action: { label: 'View', onPress },
    wrapperStyle: { marginBottom: 100 },
    topic: chat,
  });
}
