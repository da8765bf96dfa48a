import type { User } from '@/core/store/records';
import { startSandbox } from './server';

type Answer = { httpStatus: number; status?: string; message?: string; data?: unknown; token?: string };
type Customer = User & { 'auth-token': string };

/** Starts a sandbox for a test file, with functions to call its API and its control door. */
export async function openTestClient() {
  const { url, close } = await startSandbox();

  async function send(route: string, body?: object, token?: string) {
    const [method, path] = route.split(' ');
    const headers = {
      ...(body && { 'content-type': 'application/json' }),
      ...(token && { authorization: `Bearer ${token}` }),
    };
    const reply = await fetch(url + path, { method, headers, body: body && JSON.stringify(body) });
    return { httpStatus: reply.status, content: JSON.parse((await reply.text()) || '{}') };
  }

  async function command<Reply = unknown>(route: string, body?: object): Promise<Reply> {
    return (await send(route.replace(' ', ' /__sandbox'), body)).content;
  }

  return {
    url,
    close,
    /** Below `/__sandbox`. */
    command,
    /** Below `/v1`. */
    async call(route: string, body?: object, token?: string): Promise<Answer> {
      const { httpStatus, content } = await send(route.replace(' ', ' /v1'), body, token);
      return { httpStatus, ...content };
    },
    newCustomer: (fields: object = {}) => command<Customer>('POST /customers', fields),
  };
}
