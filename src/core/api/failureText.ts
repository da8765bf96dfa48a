import { Refusal } from './Refusal';

/**
 * What to tell the user: the backend's own words when it refused, `refused` when it gave none, and `failed` when
 * the request itself did not work.
 */
export function failureText(failure: unknown, failed: string, refused = failed): string {
  return failure instanceof Refusal ? failure.message || refused : failed;
}
