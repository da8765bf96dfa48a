import { type QueryKey, queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { queryClient } from '@/core/api/queryClient';
import type { Page } from '@/core/api/usePagedQuery';
import { type Chat, pageAfter, withNewest, withOlder } from './chatPages';
import type { OrderChatMessage } from './types';

export type ChatSource<Message> = { queryKey: QueryKey; request: (page: number) => Promise<Page<Message>> };

type SentText = Pick<OrderChatMessage, 'message' | 'senderId' | 'receiverType' | 'type'>;

const noMessages = { records: [], total: 0, limit: 0 };

/**
 * Loads a chat page by page and adds new messages. Reloading takes one request, however many pages are shown.
 */
export function useChat<Message extends OrderChatMessage>({ queryKey, request }: ChatSource<Message>) {
  const options = queryOptions({
    queryKey,
    queryFn: async () => {
      const { data } = await request(1);
      return withNewest(queryClient.getQueryData<Chat<Message>>(queryKey), data ?? noMessages);
    },
    structuralSharing: false,
  });
  const { data: chat, isLoading, isError, refetch } = useQuery(options);

  const change = (update: (chat: Chat<Message>) => Chat<Message>) =>
    queryClient.setQueryData(options.queryKey, (current) => current && update(current));

  const older = useMutation({
    mutationFn: async (page: number) => {
      const { data } = await request(page);
      change((current) => withOlder(current, data ?? noMessages, page));
    },
  });

  return {
    messages: chat?.messages ?? [],
    isLoading,
    isError,
    refetch,
    isLoadingOlder: older.isPending,
    isOlderError: older.isError,
    loadOlder: () => {
      if (chat && chat.read < chat.total && !older.isPending) older.mutate(pageAfter(chat));
    },
    /** Shows a text while it is being sent, and removes it if that fails. */
    async showWhileSending(text: SentText, sending: Promise<unknown>): Promise<void> {
      const now = new Date();
      const id = `optimistic-${now.getTime()}`;
      const message = { ...text, id, dateAdded: now.toISOString() } as Message;
      const row = { ...message, isOptimistic: true };
      change((current) => ({ ...current, messages: [row, ...current.messages] }));
      try {
        await sending;
        // Replaced by the backend's copy at the next load.
        change((current) => ({
          ...current,
          messages: current.messages.map((other) => (other.id === row.id ? message : other)),
        }));
      } catch (failure) {
        change((current) => ({
          ...current,
          messages: current.messages.filter(({ id }) => id !== row.id),
        }));
        throw failure;
      }
    },
  };
}
