import { Refusal } from './Refusal';
import type { RequestFailure } from './types';

/** A reply's body, a `RequestFailure`, or anything else that was thrown. */
type Failure = { [Field in keyof RequestFailure | 'status']?: unknown };

const LOST_CONNECTION = /Network Error|[Nn]etwork request failed|TIMEOUT|ECONNREFUSED|ENOTFOUND|ECONNRESET/;
const LOST_CONNECTION_CODES = ['ERR_NETWORK', 'ERR_INTERNET_DISCONNECTED', 'ECONNABORTED'];

/**
 * Whether the server could not be reached or did not answer in time. It also goes by the text, because only failures of
 * the HTTP client have a code: errors of the phone, and replies of a backend that has itself waited in vain, have none.
 */
export function isNetworkError(failure: unknown): boolean {
  if (typeof failure !== 'object' || failure === null || failure instanceof Refusal) return false;
  const { status, message, code, request, response }: Failure = failure;
  const text = String(message);
  const isReplyBody = typeof status === 'string';
  return (
    text.includes('timeout') ||
    (!isReplyBody && LOST_CONNECTION.test(text)) ||
    LOST_CONNECTION_CODES.includes(String(code)) ||
    (Boolean(request) && !response)
  );
}
