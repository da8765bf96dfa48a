/*
 * Gives customer 8 two chats to start with, one about an ongoing food order and one about a parcel
 * with unread messages. The lines go straight into the store, so no event or push is sent and no
 * unread count changes.
 */
import type { OrderChatMessage } from '@/features/chat/types';
import { isOngoing, orders } from '../foodOrders/orders';
import { parcels } from '../parcels/parcels';
import { messages } from './riderChats';

const BEN = 8;
const MINUTE_MS = 60_000;

/**
 * Without a type the line is stored with none, as for plain text here.
 */
type Line = [from: 'rider' | 'customer', message: string, type?: OrderChatMessage['type']];

/** The last message is new, the others are two minutes apart. */
function addChat(orderId: number, lines: Line[]): void {
  for (const [index, [from, message, type]] of lines.entries()) {
    // Seven lines are dated 14, 12, 10 and so on down to 2 minutes ago. They are added in that
    // order, which the chat call relies on.
    const dateAdded = new Date(Date.now() - (lines.length - index) * 2 * MINUTE_MS).toISOString();
    messages.add({ userId: BEN, orderId, isFromRider: from === 'rider', message, type, dateAdded });
  }
}

const order = orders.all(BEN).find(isOngoing);
// Without an ongoing order there is simply no food chat.
if (order) {
  addChat(order.id, [
    ['rider', 'Hi! I am at the restaurant. They are packing your food now.'],
    ['customer', 'Great, thank you! Could you ask for extra chilli, please?'],
    ['rider', 'Of course 😊'],
    ['rider', '/pictures/dishes/nasi-lemak-ayam.webp', 'image'],
    ['customer', 'Looks delicious! Please come to the back gate, the lift is there.'],
    ['customer', 'https://www.google.com/maps?q=3.13902,101.6871', 'link'],
    ['rider', 'Got it, see you soon!'],
  ]);
}

/** The last three are unread. */
const parcel = parcels.all(BEN).find(({ pendingChatReadCount }) => pendingChatReadCount > 0);
if (parcel) {
  // The chat goes by orderId, not by the parcel's own id. Its unread count was set with the
  // parcel, so the number of rider lines at the end has to match it.
  addChat(parcel.orderId, [
    ['rider', 'Hello, I have picked up your parcel.'],
    ['customer', 'Thank you! Please handle it with care, there is a cake inside.'],
    ['rider', 'Don’t worry, it stands upright in my box.'],
    ['rider', 'I am in Brickfields now. Is the receiver at home?'],
    ['rider', 'I will ring the bell in about ten minutes.'],
  ]);
}
