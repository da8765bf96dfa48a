import { useEffect, useState } from 'react';

/** Hands that shake tap several times, up to 0.4 s apart. */
const CALM_MS = 600;
/** For a palm that touches the screen again and again. */
const LONGEST_MS = 3000;
/** Who taps further away has aimed anew. */
const SAME_PLACE = 50;

type Touch = { at: number; x: number; y: number };
type TouchEvent = { nativeEvent: { changedTouches: { pageX: number; pageY: number }[] } };

let touches: Touch[] = [];

/** The app's root view calls it for each touch, also for those in the windows of overlays. */
export function noteAnyTouch({ nativeEvent }: TouchEvent): void {
  const [{ pageX: x, pageY: y }] = nativeEvent.changedTouches;
  const at = performance.now();
  touches = [...touches.filter((touch) => at - touch.at < LONGEST_MS), { at, x, y }];
}

const isRepeated = (one: Touch, other: Touch) => Math.hypot(one.x - other.x, one.y - other.y) < SAME_PLACE;

/**
 * Whether the customer has had time to see what just opened, and the newest `content` of it. Until then its buttons
 * wait: another tap on the button that opened it must not pay.
 */
export function useIsReadable(content?: number | boolean): boolean {
  const [seen, setSeen] = useState<{ content: typeof content } | null>(null);
  if (seen && seen.content !== content) setSeen(null);
  useEffect(() => {
    const openedAt = performance.now();
    const opener = touches.at(-1);
    let timer = setTimeout(finish, CALM_MS);
    function finish() {
      const last = opener && touches.filter((touch) => isRepeated(touch, opener)).at(-1);
      const rest = Math.min((last?.at ?? 0) + CALM_MS, openedAt + LONGEST_MS) - performance.now();
      if (rest > 0) timer = setTimeout(finish, rest);
      else setSeen({ content });
    }
    return () => clearTimeout(timer);
  }, [content]);
  return seen !== null;
}
