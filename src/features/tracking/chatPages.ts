import { replaceEqualDeep } from '@tanstack/react-query';
import type { PagedRecords } from '@/core/api/types';
import type { OrderChatMessage } from './types';

/** A chat as far as it has been read. */
export type Chat<Message extends OrderChatMessage = OrderChatMessage> = {
  /** Newest first. */
  messages: Message[];
  /** How many there are in all. */
  total: number;
  /** How many of them are newer than the first one that is still to be read. */
  read: number;
  /** Some message has changed, and nobody knows which: the next load begins anew. */
  isOutdated?: boolean;
};

export const PAGE_SIZE = 20;

/** The newest page in front of what is known already. Where nothing joins the two, the chat begins anew. */
export function withNewest<Message extends OrderChatMessage>(
  chat: Chat<Message> | undefined,
  { records, total }: PagedRecords<Message>,
): Chat<Message> {
  const known = new Map(chat?.messages.map((message) => [message.id, message]));
  const pending = chat?.messages.filter(({ isOptimistic }) => isOptimistic) ?? [];
  // A message that has not changed stays the same record, and is not drawn again.
  const newest = records.map((message) => replaceEqualDeep(known.get(message.id), message));
  const added = records.filter(({ id }) => !known.has(id)).length;
  if (!chat || chat.isOutdated || added === records.length) {
    return { messages: [...pending, ...newest], total, read: records.length };
  }
  const ids = new Set(records.map(({ id }) => id));
  const older = chat.messages.filter(({ id }) => typeof id === 'number' && !ids.has(id));
  return { messages: [...pending, ...newest, ...older], total, read: chat.read + added };
}

export function pageAfter({ read }: Chat): number {
  return Math.floor(read / PAGE_SIZE) + 1;
}

/** An older page behind what is known already. They overlap when messages have come since. */
export function withOlder<Message extends OrderChatMessage>(
  chat: Chat<Message>,
  { records, total }: PagedRecords<Message>,
  page: number,
): Chat<Message> {
  // The chat has begun anew while the page was on its way.
  if ((page - 1) * PAGE_SIZE > chat.read) return chat;
  const known = new Set(chat.messages.map(({ id }) => id));
  const older = records.filter(({ id }) => !known.has(id));
  return { messages: [...chat.messages, ...older], total, read: page * PAGE_SIZE };
}
