/*
 * Checks that `AppQueryClient` asks once more when data changes during its first load, however
 * many changes there were. The fake backend holds its replies back, so that the test can
 * invalidate in between.
 */
import { QueryObserver } from '@tanstack/react-query';
import { AppQueryClient } from './queryClient';

const queryKey = ['order', 90];

/** The reply tells what the backend knew when the request arrived. */
function backend() {
  let status = 'accepted';
  const replies: (() => void)[] = [];
  return {
    requests: () => replies.length,
    change: (next: string) => {
      status = next;
    },
    // `status` is read when asked, not when resolved, so the first reply still says 'accepted'
    // after both changes.
    ask: () => {
      const reply = status;
      return new Promise<string>((resolve) => replies.push(() => resolve(reply)));
    },
    async reply() {
      replies.at(-1)?.();
      await new Promise(process.nextTick);
    },
  };
}

test.each([['shown', true] as const, ['left meanwhile', false] as const])(
  'a change during the first request is asked for once its reply is there: %s',
  async (_, isShown) => {
    const cache = new AppQueryClient();
    const { ask, change, reply, requests } = backend();
    const screen = () =>
      new QueryObserver(cache, { queryKey, queryFn: ask, staleTime: 60_000 }).subscribe(() => {});
    const leave = screen();
    if (!isShown) leave();
    for (const [status, refetchType] of [['rider_picked', 'none'] as const, ['cancelled'] as const]) {
      change(status);
      // Each call leaves an `askAgain` behind for the pending reply. The one with 'none' only
      // marks the data outdated, the other also reloads it if a screen is there.
      cache.invalidateQueries({ queryKey: ['order'], refetchType });
    }
    expect(requests()).toBe(1);
    await reply();
    // The mark outweighs the 60 seconds of `staleTime`, so opening the screen sends the second
    // request.
    if (!isShown) screen();
    expect(requests()).toBe(2);
    await reply();
    expect(cache.getQueryState(queryKey)).toMatchObject({ data: 'cancelled', isInvalidated: false });
    expect(requests()).toBe(2);
  },
);
