import { useEffect, useState } from 'react';

/** Hands that shake tap several times, up to 0.4 s apart. */
const CALM_MS = 600;
/** For a palm that touches the screen again and again. */
const LONGEST_MS = 3000;

let lastTouch = 0;

/** The app's root view calls it for each touch, also for those in the windows of overlays. */
export function noteAnyTouch(): void {
  lastTouch = performance.now();
}

/**
 * Whether the customer has had time to see what just opened, and the newest `content` of it. Until then its buttons
 * wait: another tap on the button that opened it must not pay.
 */
export function useIsReadable(content?: number | boolean): boolean {
  const [seen, setSeen] = useState<{ content: typeof content } | null>(null);
  if (seen && seen.content !== content) setSeen(null);
  useEffect(() => {
    const openedAt = performance.now();
    let timer = setTimeout(finish, CALM_MS);
    function finish() {
      const rest = Math.min(lastTouch + CALM_MS, openedAt + LONGEST_MS) - performance.now();
      if (rest > 0) timer = setTimeout(finish, rest);
      else setSeen({ content });
    }
    return () => clearTimeout(timer);
  }, [content]);
  return seen !== null;
}
