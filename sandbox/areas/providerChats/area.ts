/*
 * Registers the customer's side of the provider chats: reading and writing messages, booking an
 * offer, marking a chat as read and listing conversations. Conversations are not stored; they are
 * worked out on each request from the shared `messages` records. A message that is sent may start
 * a delayed answer, which goes through `writeAsProvider` just like a line from the `provider`
 * writer, so the app hears of both in the same way.
 */
import { setTimeout } from 'node:timers/promises';
import { type ChatOffer, readOffer, type ServiceChatMessage } from '@/features/chat/offers';
import type { ServiceChatSendRequest, ServiceConversation } from '@/features/chat/types';
import { getAccount } from '../../core/accounts';
import { call, done, paged } from '../../core/calls';
import { setWriter } from '../../core/controlDoor';
import { newestFirst } from '../../core/dates';
import { refuse } from '../../core/refusals';
import { providers } from '../services/providers';
import { servicesOf } from '../services/services';
import {
  chatWith,
  countUnread,
  markAsBooked,
  messages,
  type ProviderMessage,
  textOf,
  writeAsProvider,
} from './providerChats';

call<{ p_provider_id: number }>(
  'POST /service/provider/chat/getAll/:limit/:page',
  'customer',
  ({ user, params, body }) => {
    // A row knows only its side, so sender and receiver are worked out from `isFromProvider`. An
    // offer goes out twice: as JSON text in `message` and as an object in `offerDetails`.
    const toReply = (row: ProviderMessage): ServiceChatMessage => ({
      id: row.id,
      message: textOf(row),
      type: row.type,
      dateAdded: row.dateAdded,
      senderId: row.isFromProvider ? row.providerId : user.id,
      receiverType: row.isFromProvider ? 'user' : 'provider',
      offerDetails: row.offer,
    });
    // `chatWith` is oldest first, so this puts the newest messages on the first page. It reverses
    // a filtered copy, not the records.
    const rows = chatWith(body.p_provider_id, user.id).reverse();
    // This reply carries the page number as `pageNo`; the other fields of `paged` pass through
    // unchanged.
    const { page: pageNo, ...rest } = paged(rows, params, toReply);
    return { ...rest, pageNo };
  },
);

call<ServiceChatSendRequest>('POST /service/provider/chat/create', 'customer', ({ user, body }) => {
  const { senderId, receiverId, receiverType, message, type } = body;
  if (senderId !== user.id) refuse('This belongs to another account.');
  if (receiverType !== 'provider') refuse('This chat is with a provider.');
  const { id: providerId } = providers.get(receiverId, user.id);
  if (!message.trim()) refuse('Please write a message.');
  // One time for both the record and the reply, so the app shows what a later reload will show.
  const dateAdded = new Date().toISOString();
  const written = { message, type, dateAdded, isFromProvider: false, isRead: true };
  messages.add({ ...written, userId: user.id, providerId });
  // Not awaited, so the reply goes out at once. Without the `catch`, a failed answer would be an
  // unhandled rejection, which ends a Node process by default.
  if (!getAccount(user.id).isOnCommand) answerSoon(providerId, user.id, message).catch(() => {});
  return done('Message sent.', { dateAdded });
});

/** Customers can only mark an offer as booked: its price and everything else stay. */
call<{ message: string; receiverId: number }>(
  'POST /service/provider/chat/update/byId/:messageId',
  'customer',
  ({ user, params, body }) => {
    const row = messages.get(params.messageId, user.id);
    // The id alone would find a message in any of the customer's chats, so the provider has to
    // match too.
    if (row.providerId !== body.receiverId) refuse('This message is in another chat.');
    // The stored row must hold an offer already. Of the text in the body, only `isBooked` counts.
    if (!row.offer || !readOffer({ type: 'offer', message: body.message })?.isBooked) {
      refuse('This message can not be changed.');
    }
    markAsBooked(row);
  },
);

call<{ senderId: number }>(
  'POST /service/provider/chat/update/allMessagesRead',
  'customer',
  ({ user, body }) => {
    for (const { id } of chatWith(body.senderId, user.id)) messages.change(id, { isRead: true });
  },
);

/** The provider that was last written to or heard from comes first. */
call('GET /service/provider/conversations/getAll/byUserId/:limit/:page', 'guest', ({ user, params }) => {
  const toReply = (providerId: number): ServiceConversation => {
    const { name, profileImage } = providers.get(providerId, user.id);
    // `partnersOf` names only providers with at least one message, so there is a last one, and it
    // is the newest.
    const [last] = chatWith(providerId, user.id).slice(-1);
    const unreadCount = countUnread(providerId, user.id);
    return {
      customerId: user.id,
      providerId,
      providerName: name,
      providerProfileURL: profileImage,
      message: textOf(last),
      type: last.type,
      lastMessageTime: last.dateAdded,
      unreadCount,
      lastMessageIsRead: unreadCount ? 0 : 1,
    };
  };
  return paged(partnersOf(user.id), params, toReply);
});

// Counts chats, not messages: two chats with 3 and 1 unread messages give 2.
call('GET /service/provider/conversations/getUnReadChatCounts', 'guest', ({ user }) => ({
  count: partnersOf(user.id).filter((providerId) => countUnread(providerId, user.id) > 0).length,
}));

/**
 * A set keeps the order of first insertion. Messages from providers 32, 31, 32, newest first, give
 * [32, 31].
 */
function partnersOf(userId: number): number[] {
  const latest = messages.all(userId).sort(newestFirst);
  return [...new Set(latest.map(({ providerId }) => providerId))];
}

/** An offer's `message` is its JSON text. */
setWriter('provider', ({ userId, providerId = 0, message, type }) => {
  const written = { message, type: type as ProviderMessage['type'] };
  return writeAsProvider(providerId, userId, { ...written, offer: readOffer({ ...written, type: 'offer' }) });
});

const ANSWER_MS = 4000;
const ANSWERS = [
  'Thank you for your message! When would suit you?',
  'Yes, we can do that. Could you send a photo?',
  'No problem 👍 We bring everything that is needed.',
  'I have just looked at our calendar: tomorrow afternoon is still free.',
];

/** Answers after a moment. The account may be gone by then. */
async function answerSoon(providerId: number, userId: number, question: string): Promise<void> {
  // This is the promise version of `setTimeout`. With `ref: false` a pending answer does not keep
  // the process running.
  await setTimeout(ANSWER_MS, null, { ref: false });
  // Matches "offer" at the start of a word in upper or lower case, so "Offers" counts and "coffer"
  // does not.
  if (/\boffer/i.test(question)) {
    writeAsProvider(providerId, userId, { message: '', type: 'offer', offer: newOffer(providerId, userId) });
    return;
  }
  // The length of the chat picks the answer: 6 messages give 6 % 4 = 2, the third one.
  const message = ANSWERS[chatWith(providerId, userId).length % ANSWERS.length];
  writeAsProvider(providerId, userId, { message, type: 'normal' });
}

/**
 * Picks a service by the length of the chat and takes a tenth off its price, so 99 becomes 89.1
 * and then 89. The provider needs at least one service; otherwise this throws and no offer is
 * written.
 */
function newOffer(providerId: number, userId: number): ChatOffer {
  const offered = servicesOf(providerId, userId);
  const { id, name, price } = offered[chatWith(providerId, userId).length % offered.length];
  return {
    serviceId: id,
    title: `${name}, made for you`,
    deliveryTime: 2,
    revisions: 1,
    description: 'Everything that we have talked about, with material and a check a week later.',
    price: Math.round(price * 0.9),
    isWithdrawn: false,
    isBooked: false,
  };
}
