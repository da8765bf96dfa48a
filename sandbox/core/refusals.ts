/** The backend declines: HTTP 200 with status "ERROR" and a message written for the user. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly data: unknown = null,
  ) {
    super(message);
  }
}

/** The reply is an HTTP error: the request itself was wrong, or its token. */
export class HttpError extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}

export function refuse(message: string, data?: unknown): never {
  throw new Refusal(message, data);
}
