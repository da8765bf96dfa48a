import type { FastifyInstance } from 'fastify';
import { act } from './otherSide';
import { pushesTo } from './pushes';
import { dropConnection, type RealtimeEvent, tell } from './realtime';
import { recordsNamed } from './records';
import { HttpError } from './refusals';
import { expireTokens } from './sessions';
import { type Disturbance, disturbNext, receivedRequests } from './traffic';

type Command<Body> = { body: Body; params: Record<string, string>; query: Record<string, string> };

const commands: { route: string; carryOut(command: Command<never>): unknown }[] = [];

/** Adds a call below `/__sandbox`, with which tests prepare data and play the other side. */
export function command<Body = Record<string, never>>(
  route: string,
  carryOut: (command: Command<Body>) => unknown,
): void {
  commands.push({ route, carryOut });
}

export function openControlDoor(app: FastifyInstance): void {
  for (const { route, carryOut } of commands) {
    const [method, path] = route.split(' ');
    app.route({
      method,
      url: `/__sandbox${path}`,
      handler: async ({ body, params, query }) =>
        (await carryOut({ body: (body ?? {}) as never, params: params as never, query: query as never })) ??
        {},
    });
  }
}

command<Disturbance>('POST /next', ({ body }) => disturbNext(body));
command('GET /requests', ({ query }) => receivedRequests(query));
command<{ userId: number; event: RealtimeEvent }>('POST /emit', ({ body }) => tell(body.userId, body.event));
command<{ userId: number }>('POST /disconnect', ({ body }) => dropConnection(body.userId));
command<{ userId: number }>('POST /expire', ({ body }) => expireTokens(body.userId));
command('GET /pushes', ({ query }) => pushesTo(Number(query.userId)));

command<{ userId?: number }>('POST /:records/:id', ({ params, body: { userId, ...fields } }) => {
  const records = recordsNamed(params.records);
  const id = Number(params.id);
  if (!records?.find(id)) throw new HttpError(404, `There is no ${params.records}/${params.id}.`);
  return act(records, id, fields, userId);
});

type Message = {
  userId: number;
  orderType: string;
  orderId?: number;
  providerId?: number;
  message: string;
  type: string;
};
const writers = new Map<string, (message: Message) => unknown>();

/** Registers how the rider ("food", "parcel") or the provider ("provider") writes to a customer. */
export function setWriter(orderType: string, write: (message: Message) => unknown): void {
  writers.set(orderType, write);
}

command<Message>('POST /messages', ({ body }) => {
  const write = writers.get(body.orderType);
  if (!write) throw new HttpError(404, `Nobody writes about "${body.orderType}".`);
  return write(body);
});
