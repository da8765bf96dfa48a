/** `staleTime` of data that never changes. An empty reply is asked for again. */
export function onceLoaded({ state }: { state: { data?: unknown } }): number {
  return state.data ? Number.POSITIVE_INFINITY : 0;
}
