import { createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { print } from '@/core/utils/print';
import type { RootRoutes } from './rootRoutes';

export const navigationRef = createNavigationContainerRef<RootRoutes>();

export type Target = {
  [Name in keyof RootRoutes]: { name: Name; params: RootRoutes[Name] };
}[keyof RootRoutes];

type Passage = 'open' | 'closed' | 'waiting';

/**
 * Whether a notification or link may open a screen now. Not while the user is blocked, must update or is
 * signed out; until the first screen is known, it waits.
 */
export function passageOf(state: Pick<NavigationState, 'routes'> | undefined): Passage {
  const first = state?.routes[0].name;
  if (!first || first === 'NoInternet') return 'waiting';
  return ['Block', 'Update', 'OnBoard', 'AuthStack'].includes(first) ? 'closed' : 'open';
}

const passage = () => passageOf(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

/** For `useSyncExternalStore`, to draw something anew when another screen has come to the front. */
export const followNavigation = (follow: () => void) => navigationRef.addListener('state', follow);

/** Whether there is more to see than the wait for the first screen. */
export const hasStarted = () => passage() !== 'waiting';

let pending: Target | null = null;

/** Opens a screen for notifications, links and messages. If several have to wait, only the last one opens. */
export function navigate(target: Target): void {
  print('Navigation asked for', target);
  pending = target;
  processQueuedNavigation();
}

/** Returns whether there was a screen to go back to. */
export function goBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** Called after every navigation, to open a screen that had to wait. */
export function processQueuedNavigation(): void {
  const now = passage();
  if (!pending || now === 'waiting') return;
  const { name, params } = pending;
  pending = null;
  if (now !== 'open') return;
  BottomSheetUtils.hide();
  // The types of `navigate` do not accept a union of routes.
  navigationRef.navigate(...([name, params] as never));
}
