import { hook } from './sandboxHook';
import type { NetworkState } from './types';

const listeners = new Set<(state: NetworkState) => void>();

/** Set by tests; the browser's next change of its connection ends it. */
let setState: NetworkState | null = null;

window.addEventListener('online', () => change(null));
window.addEventListener('offline', () => change(null));
hook.setNetwork = change;

export async function getNetworkState(): Promise<NetworkState> {
  return currentState();
}

/** As on a phone, the state is reported right after subscribing. */
export function onNetworkChange(listener: (state: NetworkState) => void): () => void {
  listeners.add(listener);
  queueMicrotask(() => {
    if (listeners.has(listener)) listener(currentState());
  });
  return () => listeners.delete(listener);
}

function change(next: NetworkState | null): void {
  setState = next;
  for (const listener of listeners) listener(currentState());
}

function currentState(): NetworkState {
  if (setState) return setState;
  return { isConnected: navigator.onLine, isInternetReachable: navigator.onLine && hook.reachable };
}
