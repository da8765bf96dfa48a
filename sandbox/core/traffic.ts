import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { findAccount } from './accounts';
import { errorBody, tokenOf } from './calls';
import { isSameUser, ownerOfToken } from './sessions';

type Received = { userId?: number; method: string; path: string; headers: object; body: unknown; at: string };

/** How a test changes the next matching replies. */
export type Disturbance = {
  path: string;
  method?: string;
  userId?: number;
  /** Text in the request's body. */
  holds?: string;
  times?: number;
  /** With another status or body, the request is not carried out. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** The request is carried out, but the connection breaks before the reply. */
  lose?: boolean;
};

declare module 'fastify' {
  interface FastifyRequest {
    disturbance?: Disturbance;
  }
}

const KEPT = 5000;
const received: Received[] = [];
const disturbances: Disturbance[] = [];

export function disturbNext(disturbance: Disturbance): void {
  disturbances.push({ ...disturbance, times: disturbance.times ?? 1 });
}

export function receivedRequests({ userId, path }: { userId?: string; path?: string }): Received[] {
  return received.filter(
    (request) => (!userId || isSameUser(userId, request.userId)) && (!path || isBelow(request.path, path)),
  );
}

export function noteRequest(request: Omit<Received, 'at'>): void {
  received.push({ ...request, at: new Date().toISOString() });
  if (received.length > KEPT) received.shift();
}

export function watchTraffic(app: FastifyInstance): void {
  app.addHook('preHandler', async (request, reply) => {
    const { method, headers } = request;
    const body = withFileNames(request.body);
    const path = request.url.replace(/^\/v1(?=\/)/, '');
    const userId = senderOf(request);
    noteRequest({ userId, method, path, headers, body });

    const disturbance = disturbances.find(
      (one) =>
        isBelow(path, one.path) &&
        (!one.method || one.method.toUpperCase() === method) &&
        (one.userId === undefined || isSameUser(one.userId, userId)) &&
        (!one.holds || JSON.stringify(body).includes(one.holds)),
    );
    if (!disturbance) return;
    disturbance.times = (disturbance.times ?? 1) - 1;
    if (disturbance.times < 1) disturbances.splice(disturbances.indexOf(disturbance), 1);
    request.disturbance = disturbance;
    const { status = 200, body: otherBody } = disturbance;
    if (status !== 200 || otherBody !== undefined)
      await reply.code(status).send(otherBody ?? errorBody(status));
  });

  app.addHook('onSend', async ({ disturbance }, _reply, payload) => {
    if (disturbance?.delayMs) await wait(disturbance.delayMs);
    return disturbance?.lose ? brokenOff() : payload;
  });
}

/** `/orders/add` also matches longer paths and queries. */
function isBelow(path: string, start: string): boolean {
  return path.startsWith(start) && /^($|[/?])/.test(path.slice(start.length));
}

/** The token's user or, before the sign-in, the customer whose e-mail or number is in the request. */
function senderOf(request: FastifyRequest): number | undefined {
  const { email, phoneNumber } = (request.body ?? {}) as { email?: string; phoneNumber?: string };
  const named = findAccount(({ user }) =>
    Boolean((email && user.email === email) || (phoneNumber && user.phoneNumber === phoneNumber)),
  );
  return ownerOfToken(tokenOf(request)) ?? named?.user.id;
}

/** Breaks after the first byte, because browsers repeat a request that got no byte at all. */
function brokenOff(): Readable {
  return Readable.from(
    (async function* () {
      yield '{';
      await wait(20);
      throw new Error('The connection breaks, as a test asked.');
    })(),
  );
}

function withFileNames(body: unknown): unknown {
  return JSON.parse(
    JSON.stringify(body ?? null, (_name, part) =>
      part?.type === 'file' && part.fieldname ? part.filename : part,
    ),
  );
}
