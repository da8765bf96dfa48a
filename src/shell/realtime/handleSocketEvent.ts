import { logException } from '@/core/api/logException';
import { print } from '@/core/utils/print';
import { accountEvents } from './accountEvents';
import { chatEvents } from './chatEvents';
import type { EventContext, EventHandler, EventHandlers } from './events';
import { orderEvents } from './orderEvents';
import { parcelEvents } from './parcelEvents';
import { serviceEvents } from './serviceEvents';

const handlers: EventHandlers = {
  ...accountEvents,
  ...orderEvents,
  ...parcelEvents,
  ...serviceEvents,
  ...chatEvents,
};

export type SocketEvent = { event_name?: string } & Record<string, unknown>;

export function handleSocketEvent(message: SocketEvent, context: EventContext): void {
  print('SOCKET EVENT RECEIVED', JSON.stringify(message));
  if (!isKnown(message.event_name)) return;
  // TypeScript cannot tell that this handler fits this message.
  const { addressee, ids = [], handle } = handlers[message.event_name] as EventHandler<SocketEvent>;
  if (addressee && message[addressee] !== context.ownId) return;
  try {
    handle(withNumbers(message, ids), context);
  } catch (error) {
    print('A realtime message could not be handled', error);
    logException((error as Error).message, { event: message.event_name });
  }
}

function withNumbers(message: SocketEvent, ids: (keyof SocketEvent)[]): SocketEvent {
  const result = { ...message };
  for (const field of ids) {
    const id = message[field];
    if (typeof id === 'string') result[field] = Number.parseInt(id, 10) || undefined;
  }
  return result;
}

function isKnown(kind: string | undefined): kind is keyof EventHandlers {
  return kind !== undefined && Object.hasOwn(handlers, kind);
}
