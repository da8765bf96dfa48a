import { hook } from './sandboxHook';
import type { AppStateName } from './types';

const listeners = new Set<(state: AppStateName) => void>();

let state = pageState();

document.addEventListener('visibilitychange', () => change(pageState()));
hook.setAppState = change;

export function getAppState(): AppStateName {
  return state;
}

export function onAppStateChange(listener: (state: AppStateName) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

function change(next: AppStateName): void {
  state = next;
  for (const listener of listeners) listener(next);
}

function pageState(): AppStateName {
  return document.visibilityState === 'visible' ? 'active' : 'background';
}
