import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import type { User } from '@/core/store/records';
import { HttpError, Refusal, refuse } from './refusals';
import { isGuest, isSameUser, userOfToken } from './sessions';

type Asked<Body> = {
  body: Body;
  params: Record<string, string>;
  query: Record<string, string>;
  request: FastifyRequest;
};

/** "anyone" needs no token, "guest" any token, "customer" a customer's token. */
type Access = 'anyone' | 'guest' | 'customer';

type Call = { route: string; access: Access; handle(asked: Asked<never> & { user?: User }): unknown };

const calls: Call[] = [];

/**
 * Adds a call below `/v1`, such as `call('POST /orders/add', 'customer', …)`. The reply's `data` is what the
 * handler returns.
 */
export function call<Body = Record<string, never>>(
  route: string,
  access: 'anyone',
  handle: (asked: Asked<Body> & { user?: User }) => unknown,
): void;
export function call<Body = Record<string, never>>(
  route: string,
  access: 'guest' | 'customer',
  handle: (asked: Asked<Body> & { user: User }) => unknown,
): void;
export function call(route: string, access: Access, handle: (asked: never) => unknown): void {
  calls.push({ route, access, handle });
}

const routeSets: ((app: FastifyInstance) => void)[] = [];

/** For everything that is not a call of the API: pages, files and outside services. */
export function addRoutes(add: (app: FastifyInstance) => void): void {
  routeSets.push(add);
}

/** A reply with more than `data`. */
class Reply {
  constructor(readonly body: object) {}
}

export function reply(body: object): Reply {
  return new Reply(body);
}

/** A success with a message for the user. */
export function done(message: string, data: unknown = null): Reply {
  return reply({ status: 'OK', message, data });
}

export function openBackend(app: FastifyInstance): void {
  for (const add of routeSets) add(app);
  for (const { route, access, handle } of calls) {
    const [method, path] = route.split(' ');
    app.route({
      method,
      url: `/v1${path}`,
      handler: async (request: FastifyRequest) => {
        const asked = {
          body: (request.body ?? {}) as never,
          params: request.params as Record<string, string>,
          query: request.query as Record<string, string>,
          request,
        };
        const user = userOfToken(tokenOf(request));
        checkAccess(access, user);
        for (const fields of [asked.params, asked.query, asked.body]) checkNames(user, fields);
        const answer = await handle({ ...asked, user });
        return answer instanceof Reply ? answer.body : { status: 'OK', message: '', data: answer ?? null };
      },
    });
  }
}

export function tokenOf(request: FastifyRequest): string | undefined {
  return request.headers.authorization?.replace(/^Bearer /, '');
}

function checkAccess(access: Access, user: User | undefined): void {
  if (access === 'anyone') return;
  if (!user) throw new HttpError(401, 'Please sign in again.');
  if (access === 'customer' && isGuest(user.id)) refuse('Please sign in first.');
}

const USER_NAMES = ['userId', 'user_id', 'customerId', 'p_user_id'];

/** Refuses requests that name another user than the token's. */
export function checkNames(user: User | undefined, fields: Record<string, unknown>): void {
  const named = USER_NAMES.map((name) => fields[name]).filter((id) => id !== undefined && id !== null);
  if (named.some((id) => !isSameUser(id, user?.id))) refuse('This belongs to another account.');
}

export function answerError(error: unknown, request: FastifyRequest, answer: FastifyReply): void {
  if (error instanceof Refusal) {
    answer.send({ status: 'ERROR', message: error.message, data: error.data });
    return;
  }
  const { statusCode: status = 500 } = error as { statusCode?: number };
  if (status === 500) console.error(request.method, request.url, error);
  answer.code(status).send(errorBody(status, status === 500 ? undefined : (error as Error).message));
}

/** Only "too many requests" has no body. */
export function errorBody(
  status: number,
  message = 'Something went wrong. Please try again.',
): object | undefined {
  return status === 429 ? undefined : { status: 'ERROR', message, data: null };
}

/** One page of a list, by `:limit` and `:page` in the path. */
export function paged<Item, Row = Item>(
  items: Item[],
  { limit, page }: Record<string, string>,
  toRow: (item: Item) => Row = (item) => item as unknown as Row,
): { records: Row[]; page: number; limit: number; total: number } {
  const first = (Number(page) - 1) * Number(limit);
  const records = items.slice(first, first + Number(limit)).map(toRow);
  return { records, page: Number(page), limit: Number(limit), total: items.length };
}
