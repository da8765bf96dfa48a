import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { ComponentType } from 'react';

/** Call it before the first render. */
export function holdSplash(): void {
  preventAutoHideAsync().catch(() => {});
}

export function hideSplash(): void {
  hide();
}

export function keepAwake(on: boolean): void {
  const change = on ? activateKeepAwakeAsync() : deactivateKeepAwake();
  change.catch(() => {});
}

/** Nothing to wrap: the app looks for an update at each start and uses it at the next. */
export function withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root;
}
