import type { View } from 'react-native';

/** Views that hold the focus, newest last, and the elements that the newest one has made inert. */
const holders: HTMLElement[] = [];
let shutOff: HTMLElement[] = [];

/**
 * Keeps the focus inside the view, for keyboards and screen readers, until the returned function is called.
 */
export function holdFocus(view: View): () => void {
  // In the browser, a view is an element.
  const element = view as unknown as HTMLElement;
  const before = document.activeElement;
  holders.push(element);
  shutOffOthers();
  // Unless a field inside already has the focus.
  if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
  return () => {
    holders.splice(holders.indexOf(element), 1);
    shutOffOthers();
    if (before instanceof HTMLElement && isInSight(before)) before.focus({ preventScroll: true });
  };
}

function shutOffOthers(): void {
  for (const element of shutOff) element.inert = false;
  shutOff = [];
  for (let node = holders.at(-1); node && node !== document.body; node = node.parentElement ?? undefined) {
    for (const other of node.parentElement?.children ?? []) {
      // The browser's own dialogs are above the app.
      const stays = other === node || !(other instanceof HTMLElement) || other.matches('dialog');
      if (!stays && !other.inert) shutOff.push(other);
    }
  }
  for (const element of shutOff) element.inert = true;
}

/** False for elements on a page that was swiped away. */
function isInSight(element: HTMLElement): boolean {
  const { left, right } = element.getBoundingClientRect();
  const app = document.body.getBoundingClientRect();
  return right > app.left && left < app.right;
}
