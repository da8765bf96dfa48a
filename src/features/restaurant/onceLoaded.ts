/** Stale time of what never changes. A reply without data is asked for again. */
export function onceLoaded({ state }: { state: { data?: unknown } }): number {
  return state.data ? Number.POSITIVE_INFINITY : 0;
}
