import type { ChatMessageType, OrderChatMessage } from '../types';

const withoutText: Partial<Record<ChatMessageType, string>> = { image: 'Picture', offer: 'Offer' };

/** A message as screen readers say it. */
export function spokenMessage({ message, type }: OrderChatMessage, sender: string): string {
  return `${sender}: ${(type && withoutText[type]) || message}`;
}
