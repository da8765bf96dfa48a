import { queryClient } from '@/core/api/queryClient';
import { type Chat, PAGE_SIZE } from './chatPages';
import type { OrderChatMessage } from './types';
import type { ChatSource } from './useChat';

/**
 * For `sendOnce`: finds out from the chat whether a message has arrived although its answer got lost. Then it must not
 * come back to the input. Call it as the message is sent, because the customer may have written the same before.
 */
export function arrivalCheck(
  { message, senderId }: Pick<OrderChatMessage, 'message' | 'senderId'>,
  { queryKey, request }: ChatSource<OrderChatMessage>,
): () => Promise<boolean> {
  const countIn = (messages: OrderChatMessage[] = []) =>
    messages.filter(
      (other) => !other.isOptimistic && other.senderId === senderId && other.message === message,
    ).length;
  const before = countIn(queryClient.getQueryData<Chat>(queryKey)?.messages.slice(0, PAGE_SIZE));
  return async () => countIn((await request(1)).data?.records) > before;
}
