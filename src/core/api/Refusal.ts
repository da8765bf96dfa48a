import type { ApiResponse } from './types';

/**
 * The backend refused a request: it answered HTTP 200, but with a `status` other than "OK". `message` is for
 * the user.
 */
export class Refusal extends Error {
  constructor(readonly reply: ApiResponse) {
    super(reply.message ?? '');
  }
}
