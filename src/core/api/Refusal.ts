import type { ApiResponse } from './types';

/** The backend answered, and said no: HTTP 200 with another `status` than "OK". Its `message` is for the user. */
export class Refusal extends Error {
  constructor(readonly reply: ApiResponse) {
    super(reply.message ?? '');
  }
}
