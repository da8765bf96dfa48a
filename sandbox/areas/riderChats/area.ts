/*
 * Lets a customer read and write the chat with the rider of a food order or parcel. Each call
 * first asks chatAbout for the order, which refuses if it isn't there or has no rider. A sent
 * message is stored, and a made-up answer follows a little later unless the account is on command.
 * For such messages on command, a writer is registered for both order types.
 */
import { setTimeout } from 'node:timers/promises';
import type { OrderChatInfo, OrderChatMessage, OrderChatSendRequest } from '@/features/chat/types';
import { getAccount } from '../../core/accounts';
import { call, done, paged } from '../../core/calls';
import { setWriter } from '../../core/controlDoor';
import { refuse } from '../../core/refusals';
import { riders } from '../riders';
import { chatAbout, type Message, messages, writeAsRider } from './riderChats';

call('GET /chats/getChatInfo/:orderId/:orderType', 'customer', ({ user, params }): OrderChatInfo => {
  const { riderId, restName } = chatAbout(Number(params.orderId), user.id);
  const { name, phoneNumber, profileImage } = riders.get(riderId);
  return { riderId, riderName: name, riderPhone: phoneNumber, riderProfileImage: profileImage, restName };
});

call('POST /chats/getByOrderId/:orderId/:limit/:page', 'customer', ({ user, params }) => {
  const { riderId, orderId } = chatAbout(Number(params.orderId), user.id);
  // A message stores only which side wrote it. The sender's id comes from the chat, so all rider
  // messages carry the id of the order's present rider.
  const toReply = ({ id, message, type, dateAdded, isFromRider }: Message): OrderChatMessage => ({
    id,
    message,
    type,
    dateAdded,
    senderId: isFromRider ? riderId : user.id,
    receiverType: isFromRider ? 'user' : 'rider',
  });
  const chat = messages.all(user.id).filter((message) => message.orderId === orderId);
  // Messages are stored from old to new, so page 1 has the latest ones.
  return paged(chat.reverse(), params, toReply);
});

call<OrderChatSendRequest>('POST /chats/create', 'customer', ({ user, body }) => {
  const { orderId, orderType, senderId, receiverId, message, type } = body;
  const chat = chatAbout(orderId, user.id);
  // What the app claims is compared with the stored order, and nothing is saved until all checks
  // have passed. The receiver may be left out, but a wrong one is refused.
  if (orderType !== chat.orderType) refuse('This chat is about another order.');
  if (senderId !== user.id) refuse('This belongs to another account.');
  if (receiverId !== undefined && receiverId !== chat.riderId) refuse('Another rider brings this order.');
  if (!chat.isOngoing) refuse('This order has ended. Please contact our support.');
  if (!message.trim()) refuse('Please write a message.');
  const dateAdded = new Date().toISOString();
  messages.add({ userId: user.id, orderId, isFromRider: false, message, type, dateAdded });
  // Not awaited, so the reply goes out at once. The empty catch is needed because the chat may no
  // longer be found when the answer is due, and nobody else would handle that error.
  if (!getAccount(user.id).isOnCommand) answerSoon(orderId, user.id).catch(() => {});
  return done('Message sent.');
});

call<{ orderId: number }>('POST /chats/update/allMessagesRead', 'customer', ({ user, body }) =>
  chatAbout(body.orderId, user.id).setUnread(0),
);

for (const orderType of ['food', 'parcel']) {
  // The type only selects the writer. chatAbout finds out from the id whether it is food or a
  // parcel.
  setWriter(orderType, ({ userId, orderId = 0, message, type }) =>
    writeAsRider(chatAbout(orderId, userId), { message, type: type as OrderChatMessage['type'] }),
  );
}

const ANSWER_MS = 4000;
const ANSWERS = ['Okay, noted! 😊', 'Sure, no problem.', 'Got it. See you in a few minutes!', 'Thank you!'];

/** Answers after a moment. The account may be gone by then. */
async function answerSoon(orderId: number, userId: number): Promise<void> {
  // Without ref, a waiting answer doesn't keep the process running.
  await setTimeout(ANSWER_MS, null, { ref: false });
  // Looked up only after the wait: the order may have ended, and writeAsRider counts on from the
  // unread number it finds here.
  const chat = chatAbout(orderId, userId);
  // Counts the messages of all the customer's chats. With 5 of them, 5 % 4 = 1 picks the second
  // answer.
  const message = ANSWERS[messages.all(userId).length % ANSWERS.length];
  if (chat.isOngoing) writeAsRider(chat, { message });
}
