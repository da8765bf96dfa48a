import { Refusal } from '@/core/api/Refusal';
import type { ApiResponse } from '@/core/api/types';
import type { Page } from '@/core/api/usePagedQuery';
import type { OrderChatMessage } from './types';

/**
 * Sends a message. After a lost answer, the sender's newest one in the chat tells whether it has arrived: then it
 * must not come back to the input.
 */
export async function sendOnce<Data>(
  { message, senderId }: Pick<OrderChatMessage, 'message' | 'senderId'>,
  send: () => Promise<ApiResponse<Data | null>>,
  readNewest: () => Promise<Page<OrderChatMessage>>,
): Promise<ApiResponse<Data | null>> {
  try {
    return await send();
  } catch (failure) {
    const chat = failure instanceof Refusal ? null : await readNewest().catch(() => null);
    const newest = chat?.data?.records.find((other) => other.senderId === senderId);
    if (newest?.message !== message) throw failure;
    return { status: 'OK', data: null };
  }
}
