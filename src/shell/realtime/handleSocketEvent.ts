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

/** The field that names the user for whom a message is meant. Other kinds act on whoever gets them. */
const addressees: { [Name in Kind]?: keyof SocketEvents[Name] } = {
  USER_BLOCKED: 'user_id',
  ON_WALLET_UPDATE: 'userId',
  ON_REWARD_UPDATE: 'userId',
  ORDER_SHOW_CANCEL_BUTTON: 'userId',
  AUTO_CANCEL_ENTIRE_ORDER_AFTER_INACTIVITY: 'userId',
  ORDER_CANCEL_RESOLUTION_UPDATE: 'userId',
  NEW_MESSAGE: 'receiverId',
};

export type SocketEvent = { event_name?: string } & Record<string, unknown>;

export function handleSocketEvent(message: SocketEvent, context: EventContext): void {
  print('SOCKET EVENT RECEIVED', message);
  if (!isKnown(message.event_name)) return;
  const addressee = addressees[message.event_name] as string | undefined;
  if (addressee && message[addressee] !== context.ownId) return;
  // The kind and its fields belong together, which the type of a lookup cannot say.
  const handle = handlers[message.event_name] as (message: SocketEvent, context: EventContext) => void;
  handle(message, context);
}

function isKnown(kind: string | undefined): kind is Kind {
  return kind !== undefined && Object.hasOwn(handlers, kind);
}
