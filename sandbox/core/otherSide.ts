import { setInterval } from 'node:timers/promises';
import { getAccount } from './accounts';
import type { Item, Records } from './records';

export const STEP_MS = 20_000;

/** Changes a record as the other side, either by itself or for a test. */
export function act<T extends Item>(records: Records<T>, id: number, fields: Partial<T>, userId?: number): T {
  const before = { ...records.find(id, userId) } as T;
  const item = records.change(id, fields, userId);
  records.otherSide?.after?.(item, before, userId);
  return item;
}

/** Ids of what the other side works on. */
const awaited = new Set<number>();

/**
 * Call it for everything that a customer makes or pays: the other side then takes a step every 20 seconds.
 */
export async function awaitOtherSide<T extends Item & { userId: number }>(
  records: Records<T>,
  { id, userId }: T,
): Promise<void> {
  if (getAccount(userId).isOnCommand || awaited.has(id)) return;
  awaited.add(id);
  for await (const _ of setInterval(STEP_MS, null, { ref: false })) {
    const item = records.find(id);
    const fields = item && records.otherSide?.next?.(item);
    if (!fields) break;
    act(records, id, fields);
  }
  awaited.delete(id);
}
