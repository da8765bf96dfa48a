import type { FastifyInstance } from 'fastify';
import { act } from './otherSide';
import { pushesTo } from './pushes';
import { dropConnection, type RealtimeEvent, tell } from './realtime';
import { recordsNamed } from './records';
import { HttpError } from './refusals';
import { expireTokens } from './sessions';
import { type Disturbance, disturbNext, receivedRequests } from './traffic';

type Command<Body> = { body: Body; params: Record<string, string>; query: Record<string, string> };

type Options = {
  /** The app itself uses it in a browser, which may be on another device. */
  isUsedByApp?: boolean;
};

const commands: (Options & { route: string; carryOut(command: Command<never>): unknown })[] = [];

/** Adds a call below `/__sandbox`, with which tests prepare data and play the other side. */
export function command<Body = Record<string, never>>(
  route: string,
  carryOut: (command: Command<Body>) => unknown,
  options: Options = {},
): void {
  commands.push({ route, carryOut, ...options });
}

const THIS_COMPUTER = /^(::1|(::ffff:)?127\..+)$/;

export function openControlDoor(app: FastifyInstance): void {
  for (const { route, carryOut, isUsedByApp } of commands) {
    const [method, path] = route.split(' ');
    app.route({
      method,
      url: `/__sandbox${path}`,
      handler: async ({ ip, body, params, query }) => {
        // It shows passwords and codes, and phones need a server that the whole network can reach.
        if (!isUsedByApp && !THIS_COMPUTER.test(ip)) throw new HttpError(403, 'Ask from the same computer.');
        const request = { body: (body ?? {}) as never, params: params as never, query: query as never };
        return (await carryOut(request)) ?? {};
      },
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
