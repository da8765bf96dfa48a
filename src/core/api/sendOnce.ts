import { Refusal } from './Refusal';

/**
 * Waits for a request that the backend must not get twice. After a lost answer, `hasArrived` finds out whether it has
 * succeeded all the same. Then there is no reply.
 */
export async function sendOnce<Reply>(
  request: Promise<Reply>,
  hasArrived: () => Promise<boolean>,
): Promise<Reply | null> {
  try {
    return await request;
  } catch (failure) {
    if (failure instanceof Refusal || !(await hasArrived().catch(() => false))) throw failure;
    return null;
  }
}
