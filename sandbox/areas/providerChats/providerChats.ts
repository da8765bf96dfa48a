/*
 * Stores the messages between customers and providers and holds the steps that routes, demo data
 * and bookings can share. Both directions lie in the same records, each row tied to one customer
 * and one provider. `writeAsProvider` stores a message first and then announces it, while
 * `markAsBooked` only changes a stored row. Offers are kept as objects and become text in `textOf`
 * on their way out.
 */
import type { ChatOffer } from '@/features/chat/offers';
import type { ChatMessageType } from '@/features/chat/types';
import { push } from '../../core/pushes';
import { tell } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
import { refuse } from '../../core/refusals';
import { bookings } from '../bookings/bookings';
import { providers } from '../services/providers';

/**
 * `userId` is the customer in both directions; `isFromProvider` alone tells who wrote.
 */
export type ProviderMessage = Item & {
  userId: number;
  providerId: number;
  isFromProvider: boolean;
  message: string;
  type: ChatMessageType;
  dateAdded: string;
  /** Of the customer's own messages, all count as read. */
  isRead: boolean;
  /**
   * Its presence, not `type`, makes `textOf` return JSON.
   */
  offer?: ChatOffer;
};

export const messages = new Records<ProviderMessage>('providerMessages');

/** The provider has changed an offer. */
messages.otherSide = {
  // The event names the chat by its provider, but not the message that changed.
  after: ({ userId, providerId }) =>
    tell(userId, { event_name: 'MESSAGE_UPDATE', orderType: 'provider', senderId: providerId }),
};

/** Oldest first. */
export function chatWith(providerId: number, userId: number): ProviderMessage[] {
  // `filter` makes a new array, so callers may reverse it without touching the records.
  return messages.all(userId).filter((message) => message.providerId === providerId);
}

export function countUnread(providerId: number, userId: number): number {
  return chatWith(providerId, userId).filter(({ isRead }) => !isRead).length;
}

type Written = Pick<ProviderMessage, 'message' | 'type' | 'offer'>;

/** Also sends it to the app. */
export function writeAsProvider(providerId: number, userId: number, written: Written): ProviderMessage {
  // Looked up before anything is stored, so a failure here leaves no message behind.
  const { name, profileImage } = providers.get(providerId, userId);
  const added = messages.add({
    ...written,
    userId,
    providerId,
    isFromProvider: true,
    dateAdded: new Date().toISOString(),
    isRead: false,
  });
  // `orderId` is the customer's last booking with this provider, and undefined if there is none.
  tell(userId, {
    event_name: 'NEW_MESSAGE',
    orderType: 'provider',
    orderId: bookings.all(userId).findLast((booking) => booking.providerId === providerId)?.id,
    receiverId: userId,
    receiverType: 'user',
    senderId: providerId,
    message: textOf(added),
    type: added.type,
  });
  push(userId, {
    type: 'new_message',
    orderType: 'provider',
    senderId: providerId,
    senderName: name,
    senderProfile: profileImage,
  });
  return added;
}

/** Offers travel as JSON text. */
export function textOf({ message, offer }: ProviderMessage): string {
  return offer ? JSON.stringify(offer) : message;
}

/** The message with an offer that can still be booked for this price. */
export function findOpenOffer(
  wanted: { providerId: number; serviceId: number; price: number },
  userId: number,
): ProviderMessage {
  // Service and price must both match exactly. If the same offer was made twice, the later one is
  // taken.
  const found = chatWith(wanted.providerId, userId).findLast(
    ({ offer, isFromProvider }) =>
      isFromProvider &&
      offer?.serviceId === wanted.serviceId &&
      offer.price === wanted.price &&
      !offer.isWithdrawn &&
      !offer.isBooked,
  );
  return found ?? refuse('This offer is no longer available.');
}

export function markAsBooked({ id, offer }: ProviderMessage): void {
  // `change` gets a whole new offer, so the old fields are copied in to keep them.
  if (offer) messages.change(id, { offer: { ...offer, isBooked: true } });
}
