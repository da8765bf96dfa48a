import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import { type Chat, PAGE_SIZE } from './chatPages';
import type { OrderChatMessage } from './types';
import type { ChatSource } from './useChat';

/**
 * Sends a message. After a lost answer, the chat tells whether it has arrived: then it must not come back to the
 * input. The customer may have written the same before.
 */
export async function sendOnce<Data>(
  { message, senderId }: Pick<OrderChatMessage, 'message' | 'senderId'>,
  { queryKey, request }: ChatSource<OrderChatMessage>,
  send: () => Promise<ApiResponse<Data | null>>,
): Promise<ApiResponse<Data | null>> {
  const countIn = (messages: OrderChatMessage[] = []) =>
    messages.filter(
      (other) => !other.isOptimistic && other.senderId === senderId && other.message === message,
    ).length;
  const before = countIn(queryClient.getQueryData<Chat>(queryKey)?.messages.slice(0, PAGE_SIZE));
  try {
    return await send();
  } catch (failure) {
    const newest = failure instanceof Refusal ? null : await request(1).catch(() => null);
    if (countIn(newest?.data?.records) <= before) throw failure;
    return { status: 'OK', data: null };
  }
}
