import { Refusal } from './Refusal';
import type { ApiResponse } from './types';

/**
 * What to tell the user: the backend's own words when it refused, `refused` when it gave none, and `failed` when
 * the request itself did not work.
 */
export function failureText(failure: unknown, failed: string, refused = failed): string {
  return failure instanceof Refusal ? failure.message || refused : failed;
}

/** The same for requests whose HTTP errors have a message for the user too. */
export function replyText(failure: unknown, failed: string, refused = failed): string {
  const { status, message } = failure as Partial<ApiResponse>;
  return typeof status === 'string' && message ? message : failureText(failure, failed, refused);
}
