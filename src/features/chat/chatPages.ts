import { replaceEqualDeep } from '@tanstack/react-query';
import type { PagedRecords } from '@/core/api/types';
import type { OrderChatMessage } from './types';

/** A chat as far as it is loaded. */
export type Chat<Message extends OrderChatMessage = OrderChatMessage> = {
  /** Newest first. */
  messages: Message[];
  /** Number of messages on the backend. */
  total: number;
  /** Number of messages covered by the pages loaded so far. */
  read: number;
  /** A message has changed, but we do not know which: the next load starts over. */
  isOutdated?: boolean;
};

export const PAGE_SIZE = 20;

/**
 * Adds the newest page. If it does not reach the known messages, the chat starts over. Messages that are still being
 * sent stay in front until the page has them.
 */
export function withNewest<Message extends OrderChatMessage>(
  chat: Chat<Message> | undefined,
  { records, total }: PagedRecords<Message>,
): Chat<Message> {
  const known = new Map(chat?.messages.map((message) => [message.id, message]));
  // Unchanged messages stay the same object and are not drawn again.
  const newest = records.map((message) => replaceEqualDeep(known.get(message.id), message));
  const added = records.filter(({ id }) => !known.has(id));
  const isThere = ({ senderId, message }: Message) =>
    added.some((other) => other.senderId === senderId && other.message === message);
  const pending = chat?.messages.filter((message) => message.isOptimistic && !isThere(message)) ?? [];
  if (!chat || chat.isOutdated || added.length === records.length) {
    return { messages: [...pending, ...newest], total, read: records.length };
  }
  const ids = new Set(records.map(({ id }) => id));
  const older = chat.messages.filter(({ id }) => typeof id === 'number' && !ids.has(id));
  return { messages: [...pending, ...newest, ...older], total, read: chat.read + added.length };
}

export function pageAfter({ read }: Chat): number {
  return Math.floor(read / PAGE_SIZE) + 1;
}

/** Adds an older page. It may overlap when new messages have moved the pages. */
export function withOlder<Message extends OrderChatMessage>(
  chat: Chat<Message>,
  { records, total }: PagedRecords<Message>,
  page: number,
): Chat<Message> {
  // The chat has started over while the page was loading.
  if ((page - 1) * PAGE_SIZE > chat.read) return chat;
  const known = new Set(chat.messages.map(({ id }) => id));
  const older = records.filter(({ id }) => !known.has(id));
  return { messages: [...chat.messages, ...older], total, read: page * PAGE_SIZE };
}
