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

type Form<Message> = {
  /** The field with the id of the user who should get the message, if it has one. */
  addressee: keyof Message | null;
  /** Ids, some of which come as text. They are turned into numbers. */
  ids: (keyof Message)[];
};

const forms: { [Name in Kind]: Form<SocketEvents[Name]> } = {
  USER_BLOCKED: { addressee: 'user_id', ids: [] },
  ON_WALLET_UPDATE: { addressee: 'userId', ids: [] },
  ON_REWARD_UPDATE: { addressee: 'userId', ids: [] },
  ORDER_SHOW_CANCEL_BUTTON: { addressee: 'userId', ids: ['orderId'] },
  AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY: { addressee: 'userId', ids: ['order_id'] },
  ORDER_CANCEL_RESOLUTION_UPDATE: { addressee: 'userId', ids: ['orderId'] },
  ORDER_UPDATE: { addressee: null, ids: ['order_id'] },
  ORDER_CREATED: { addressee: null, ids: ['order_id'] },
  ORDER_PAYMENT_SUCCESS: { addressee: null, ids: ['orderId', 'restaurant_id'] },
  RIDER_LOCATION_UPDATE: { addressee: null, ids: ['order_id'] },
  RESTAURANT_UPDATE: { addressee: null, ids: ['rest_id'] },
  NEW_MESSAGE: { addressee: 'receiverId', ids: ['orderId', 'parcelId', 'senderId'] },
  MESSAGE_UPDATE: { addressee: null, ids: ['senderId'] },
  PARCEL_STATUS_UPDATE: { addressee: null, ids: ['parcel_id', 'order_id'] },
  PARCEL_RIDER_ASSIGNED: { addressee: null, ids: ['parcel_id', 'order_id'] },
  BOOKING_STATUS_UPDATE: { addressee: null, ids: ['bookingId'] },
  PROVIDER_AVAILABILITY_UPDATE: { addressee: null, ids: ['providerId'] },
};

export type SocketEvent = { event_name?: string } & Record<string, unknown>;

export function handleSocketEvent(message: SocketEvent, context: EventContext): void {
  print('SOCKET EVENT RECEIVED', JSON.stringify(message));
  if (!isKnown(message.event_name)) return;
  const { addressee, ids }: { addressee: string | null; ids: string[] } = forms[message.event_name];
  if (addressee && message[addressee] !== context.ownId) return;
  // TypeScript cannot tell that this handler fits this message.
  const handle = handlers[message.event_name] as (message: SocketEvent, context: EventContext) => void;
  try {
    handle(withNumbers(message, ids), context);
  } catch (error) {
    print('A realtime message could not be handled', error);
    logException((error as Error).message, { event: message.event_name });
  }
}

function withNumbers(message: SocketEvent, ids: string[]): SocketEvent {
  const result = { ...message };
  for (const field of ids) {
    const id = message[field];
    if (typeof id === 'string') result[field] = Number.parseInt(id, 10) || undefined;
  }
  return result;
}

function isKnown(kind: string | undefined): kind is Kind {
  return kind !== undefined && Object.hasOwn(handlers, kind);
}
