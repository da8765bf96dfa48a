import { platformVariant } from '@/core/config/platformVariant';
import { Shared, useShared } from './Shared';

/** Until then the system may still be opening its screen. */
const OPENING_MS = 1000;

/**
 * On iOS, what the system shows, such as the card sheet or the camera, opens below the app's overlays. They hide as
 * long as it is open.
 */
const shown = new Shared<{ openedAt: number } | null>(null);

/** Every screen of the system's opens in here. `open` resolves when it has closed. */
export async function withSystemScreen<Result>(open: () => Promise<Result>): Promise<Result> {
  if (platformVariant !== 'ios') return open();
  const screen = { openedAt: Date.now() };
  shown.set(screen);
  try {
    return await open();
  } finally {
    if (shown.get() === screen) shown.set(null);
  }
}

/** Some of these screens never tell that they have closed, but touches reach the app only then. */
export function noteTouch(): void {
  const screen = shown.get();
  if (screen && Date.now() - screen.openedAt > OPENING_MS) shown.set(null);
}

/** Resolves when the system's screen has closed, or when a touch tells so. */
export function untilClosed(): Promise<void> {
  return new Promise((resolve) => {
    const end = shown.subscribe(() => {
      if (shown.get()) return;
      end();
      resolve();
    });
  });
}

export const useHasSystemScreen = () => useShared(shown) !== null;
