import { Image } from 'expo-image';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { ComponentType } from 'react';
import { platformVariant } from '@/core/config/platformVariant';

// Without a limit, iOS keeps every picture whole in memory. Android has its own, and lacks this function.
if (platformVariant === 'ios') Image.configureCache({ maxMemoryCost: 100 * 1024 * 1024 });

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

/**
 * An error in a tap's handler, a timer or a message of the backend ends only that step, as in browsers. Releases for
 * phones would end the app. Errors while drawing don't arrive here.
 *
 * Call it once the app has started. An update that can't start must end the app, so that the one before comes back.
 */
export function outliveErrors(report: (error: Error) => void): void {
  if (!__DEV__) ErrorUtils.setGlobalHandler(report);
}

/** Nothing to wrap: the app looks for an update at each start and uses it at the next. */
export function withUpdates<Props extends object>(Root: ComponentType<Props>): ComponentType<Props> {
  return Root;
}
