import { useSyncExternalStore } from 'react';
import { platformVariant } from '@/core/config/platformVariant';

/**
 * On iOS, what the system shows, such as the card sheet or the camera, opens below the app's overlays. They hide as
 * long as it is open.
 */

type SystemScreen = { openedAt: number };

/** Until then the system may still be opening its screen. */
const OPENING_MS = 1000;

let shown: SystemScreen | undefined;
const followers = new Set<() => void>();

/** Every screen of the system's opens in here. `open` resolves when it has closed. */
export async function withSystemScreen<Result>(open: () => Promise<Result>): Promise<Result> {
  if (platformVariant !== 'ios') return open();
  const screen = { openedAt: Date.now() };
  show(screen);
  try {
    return await open();
  } finally {
    if (shown === screen) show(undefined);
  }
}

/** Some of these screens never tell that they have closed, but touches reach the app only then. */
export function noteTouch(): void {
  if (shown && Date.now() - shown.openedAt > OPENING_MS) show(undefined);
}

export function useHasSystemScreen(): boolean {
  return useSyncExternalStore(follow, () => shown !== undefined);
}

function show(screen: SystemScreen | undefined): void {
  shown = screen;
  for (const update of followers) update();
}

function follow(update: () => void): () => void {
  followers.add(update);
  return () => followers.delete(update);
}
