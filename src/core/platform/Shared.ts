import { useSyncExternalStore } from 'react';

/** A value outside of React that components can follow with `useShared`. */
export class Shared<Value> {
  private followers = new Set<() => void>();

  constructor(private value: Value) {}

  get = (): Value => this.value;

  set(value: Value): void {
    this.value = value;
    // A copy, because a follower may begin anew while it is called.
    for (const follow of [...this.followers]) follow();
  }

  subscribe = (follow: () => void): (() => void) => {
    this.followers.add(follow);
    return () => this.followers.delete(follow);
  };
}

export function useShared<Value>(shared: Shared<Value>): Value {
  return useSyncExternalStore(shared.subscribe, shared.get);
}
