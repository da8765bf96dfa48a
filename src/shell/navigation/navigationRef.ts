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
 * Whether a notification or link may open a screen now. A stack that begins with a gate or the sign-in lets
 * nobody past; until the start-up decision is made, the request waits.
 */
export function passageOf(state: Pick<NavigationState, 'routes'> | undefined): Passage {
  const first = state?.routes[0].name;
  if (!first || first === 'NoInternet') return 'waiting';
  return ['Block', 'Update', 'OnBoard', 'AuthStack'].includes(first) ? 'closed' : 'open';
}

const passage = () => passageOf(navigationRef.isReady() ? navigationRef.getRootState() : undefined);

let pending: Target | null = null;

/** Opens a screen from outside the screens. Of the requests that must wait, the latest is carried out. */
export function navigate(target: Target): void {
  print('Navigation asked for', target);
  pending = target;
  processQueuedNavigation();
}

/** Tells whether there was a screen to go back to. */
export function goBack(): boolean {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
  if (canGoBack) navigationRef.goBack();
  return canGoBack;
}

/** Goes back from the tracking of this order, but from nothing else that the user may have come to. */
export function closeTracking(orderId: number): void {
  const shown = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  const { id } = { ...(shown?.params as RootRoutes['TrackOrder'] | undefined) };
  if (shown?.name === 'TrackOrder' && id === orderId) goBack();
}

/** Runs whenever the container's state changes, so that a waiting request finds its moment. */
export function processQueuedNavigation(): void {
  const now = passage();
  if (!pending || now === 'waiting') return;
  const { name, params } = pending;
  pending = null;
  if (now !== 'open') return;
  BottomSheetUtils.hide();
  // The container's own types cannot follow a union of names.
  navigationRef.navigate(...([name, params] as never));
}
