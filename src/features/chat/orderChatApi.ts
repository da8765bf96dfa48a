import { queryOptions, skipToken, useMutation } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { refreshOrderChat } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { uploadPhoto } from '@/core/api/uploadFiles';
import { path } from '@/core/utils/path';
import { showError } from '@/core/utils/showError';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import { arrivalCheck } from './arrivalCheck';
import { PAGE_SIZE } from './chatPages';
import { orderTitle } from './orderTitle';
import type { ChatRoutes } from './routes';
import type { OrderChatInfo, OrderChatMessage, OrderChatSendRequest } from './types';

type OrderType = OrderChatSendRequest['orderType'];
type Order = ChatRoutes['OrderChat'];

export const NOT_SENT = 'Failed to send message.';

export const chatInfoQuery = (orderId: number, orderType: OrderType) =>
  queryOptions({
    queryKey: cacheKeys.chatInfo(orderId, orderType),
    queryFn: async () => (await get<OrderChatInfo>(path`/chats/getChatInfo/${orderId}/${orderType}`)).data,
  });

/**
 * Its key makes it reload together with the details of its order or parcel. Not kept in the cache, so that a chat
 * never starts from an old status.
 */
export const orderStatusQuery = (order: Order | undefined) =>
  queryOptions({
    queryKey: order?.isParcel
      ? cacheKeys.parcelStatus(order.parcelId ?? 0)
      : cacheKeys.orderStatus(order?.orderId ?? 0),
    queryFn: order ? () => fetchOrderStatus(order) : skipToken,
    gcTime: 0,
  });

async function fetchOrderStatus({ orderId, isParcel, parcelId }: Order): Promise<string | null> {
  if (!isParcel) return (await fetchOrderDetails(orderId))?.status ?? null;
  if (!parcelId) return null;
  const { data } = await get<{ parcel: { orderStatus: string } }>(path`/parcel/${parcelId}`);
  return data?.parcel.orderStatus ?? null;
}

/** Options for `useChat`. */
export const orderChat = (orderId: number, orderType: OrderType) => ({
  queryKey: cacheKeys.chat(orderId, orderType),
  request: (page: number) => fetchChatMessages(orderId, orderType, page),
});

const fetchChatMessages = (orderId: number, orderType: OrderType, page: number) =>
  post<PagedRecords<OrderChatMessage>>(path`/chats/getByOrderId/${orderId}/${PAGE_SIZE}/${page}`, {
    orderType,
  });

const sendMessage = (message: OrderChatSendRequest) =>
  sendOnce(
    post('/chats/create', message),
    arrivalCheck(message, orderChat(message.orderId, message.orderType)),
  );

/** Shows its failure itself. */
export function useSendMessage() {
  return useMutation({
    mutationFn: sendMessage,
    onSuccess: (_, { orderId }) => refreshOrderChat(orderId),
    onError: (failure, { orderId }) =>
      showError(failureText(failure, NOT_SENT), { title: orderTitle(orderId) }),
  });
}

/**
 * Uploads a picture and returns its address. In a chat with a provider there is no `orderId`. `title` tells the chat from
 * others when that fails.
 */
export function useUploadChatImage(title: string) {
  return useMutation({
    mutationFn: ({ imageUri, orderId = 0 }: { imageUri: string; orderId?: number }) =>
      uploadPhoto(path`/files/upload/image/chat/images/${orderId}`, imageUri),
    onError: () => showError(NOT_SENT, { title }),
  });
}

export const readAllMessages = (orderId: number) =>
  post('/chats/update/allMessagesRead', { orderId }, { anyStatus: true });
