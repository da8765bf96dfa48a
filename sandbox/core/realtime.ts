/*
 * Exchanges events with the app over websockets. A connection starts out anonymous: its `init`
 * message is checked against the sessions and leaves a user id on the socket. That id decides
 * which outgoing events the socket gets and whether its incoming ones reach a registered receiver.
 * The open sockets and the receivers are shared by the whole module.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { GUEST_ID } from '@/core/store/records';
import { withFullAddresses } from './fullAddresses';
import { ownerOfToken } from './sessions';
import { noteRequest } from './traffic';

export type RealtimeEvent = { event_name: string } & Record<string, unknown>;
type Acknowledge = (answer: unknown) => void;
type Receiver = (userId: number, event: never) => void;

const sockets = new Set<Socket>();
const receivers = new Map<string, Receiver>();

/** Handles a message from the app. It is acknowledged unless the handler throws. */
export function receive<Event>(eventName: string, receiver: (userId: number, event: Event) => void): void {
  // One receiver per event name: registering a name again replaces the earlier one.
  receivers.set(eventName, receiver);
}

export function tell(userId: number, event: RealtimeEvent): void {
  for (const socket of sockets) if (socket.data.userId === userId) send(socket, event);
}

export function tellEveryone(event: RealtimeEvent): void {
  // Sockets without a successful `init` are skipped. Guests pass, because their negative id is
  // truthy.
  for (const socket of sockets) if (socket.data.userId) send(socket, event);
}

function send(socket: Socket, event: RealtimeEvent): void {
  // The event goes through text because that is what `withFullAddresses` takes. The host comes
  // from the socket's own handshake, so two clients that connected by different hosts can get
  // different addresses.
  const text = withFullAddresses(JSON.stringify(event), `http://${socket.handshake.headers.host}`);
  socket.emit('emit_event', JSON.parse(text));
}

/** Like a lost network: the app connects again by itself. */
export function dropConnection(userId: number): void {
  // Closes the transport underneath. With `socket.disconnect()` the client would see a deliberate
  // end and not reconnect by itself.
  for (const socket of sockets) if (socket.data.userId === userId) socket.conn.close();
}

export function openRealtime(server: HttpServer): Server {
  const channel = new Server(server, { transports: ['websocket'], serveClient: false });
  channel.on('connection', (socket) => {
    sockets.add(socket);
    socket.on('disconnect', () => sockets.delete(socket));
    socket.on(
      'init',
      (sender: { sender_id?: string; token?: string } | undefined, acknowledge?: Acknowledge) => {
        const userId = identify(sender ?? {});
        // Set even when identification fails, so a later `init` with a bad token takes away the id
        // that an earlier one gave.
        socket.data.userId = userId;
        noteRequest({ userId, method: 'EVENT', path: 'init', headers: {}, body: sender });
        acknowledge?.({ status_code: socket.data.userId ? 'user_connected' : 'user_unknown' });
      },
    );
    socket.on('emit_event', (event: RealtimeEvent | undefined, acknowledge?: Acknowledge) => {
      const { userId } = socket.data;
      noteRequest({ userId, method: 'EVENT', path: event?.event_name ?? '', headers: {}, body: event });
      const receiver = receivers.get(event?.event_name ?? '');
      // Without a receiver or a user the message is noted but gets no acknowledgement.
      if (!receiver || !userId) return;
      try {
        receiver(userId, event as never);
        acknowledge?.({ status: 'OK' });
      } catch (error) {
        console.warn(`${event?.event_name} was refused:`, (error as Error).message);
      }
    });
  });
  return channel;
}

/** Expired tokens are accepted too. Guests have none, and only get messages for everyone. */
function identify({ sender_id, token }: { sender_id?: string; token?: string }): number | undefined {
  if (sender_id === `user_${GUEST_ID}`) return GUEST_ID;
  const userId = ownerOfToken(token);
  // The token alone is not enough: if it belongs to user 7 but `sender_id` is "user_8", the result
  // is undefined.
  return userId !== undefined && sender_id === `user_${userId}` ? userId : undefined;
}
