import { Refusal } from './Refusal';
import { post } from './requests';
import type { ApiResponse } from './types';

/**
 * Sends a request that the backend accepts only once. After a lost answer, `hasArrived` finds out whether it has
 * succeeded all the same. Then there is no reply.
 */
export async function postOnce(
  url: string,
  body: object,
  hasArrived: () => Promise<boolean>,
): Promise<ApiResponse | null> {
  try {
    return await post(url, body);
  } catch (failure) {
    if (failure instanceof Refusal || !(await hasArrived().catch(() => false))) throw failure;
    return null;
  }
}
