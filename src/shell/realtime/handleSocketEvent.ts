import { logException } from '@/core/api/logException';
import { print } from '@/core/utils/print';
import { accountEvents } from './accountEvents';
import { chatEvents } from './chatEvents';
import type { EventContext, EventHandlers, SocketEvents } from './events';
import { orderEvents } from './orderEvents';
import { parcelEvents } from './parcelEvents';
import { serviceEvents } from './serviceEvents';

type Kind = keyof SocketEvents;

const handlers: EventHandlers<Kind> = {
  ...accountEvents,
  ...orderEvents,
  ...parcelEvents,
  ...serviceEvents,
  ...chatEvents,
};

/** The field with the id of the user who should get the message. Other kinds have none. */
const addressees: { [Name in Kind]?: keyof SocketEvents[Name] } = {
  USER_BLOCKED: 'user_id',
  ON_WALLET_UPDATE: 'userId',
  ON_REWARD_UPDATE: 'userId',
  ORDER_SHOW_CANCEL_BUTTON: 'userId',
  AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY: 'userId',
  ORDER_CANCEL_RESOLUTION_UPDATE: 'userId',
  NEW_MESSAGE: 'receiverId',
};

/** Ids, some of which come as text. They are turned into numbers. */
const idFields = [
  'orderId',
  'order_id',
  'parcelId',
  'parcel_id',
  'restaurant_id',
  'rest_id',
  'bookingId',
  'providerId',
  'senderId',
];

export type SocketEvent = { event_name?: string } & Record<string, unknown>;

export function handleSocketEvent(message: SocketEvent, context: EventContext): void {
  print('SOCKET EVENT RECEIVED', JSON.stringify(message));
  if (!isKnown(message.event_name)) return;
  const addressee = addressees[message.event_name] as string | undefined;
  if (addressee && message[addressee] !== context.ownId) return;
  // TypeScript cannot tell that this handler fits this message.
  const handle = handlers[message.event_name] as (message: SocketEvent, context: EventContext) => void;
  try {
    handle(withNumericIds(message), context);
  } catch (error) {
    print('A realtime message could not be handled', error);
    logException((error as Error).message, { event: message.event_name });
  }
}

function withNumericIds(message: SocketEvent): SocketEvent {
  const result = { ...message };
  for (const field of idFields) {
    const id = message[field];
    if (typeof id === 'string') result[field] = Number.parseInt(id, 10) || undefined;
  }
  return result;
}

function isKnown(kind: string | undefined): kind is Kind {
  return kind !== undefined && Object.hasOwn(handlers, kind);
}
