import type { View } from 'react-native';

/** Keeps keyboard and screen reader off everything beside the view until the returned function is called. */
export function holdFocus(view: View): () => void {
  // The browser draws a view as an element.
  const element = view as unknown as HTMLElement;
  const before = document.activeElement as HTMLElement | null;
  const beside = [...(element.parentElement?.children ?? [])].filter(
    (other): other is HTMLElement => other instanceof HTMLElement && other !== element && !other.inert,
  );
  for (const other of beside) other.inert = true;
  element.inert = false;
  element.focus();
  return () => {
    // On its way out the view takes no taps either.
    element.inert = true;
    for (const other of beside) other.inert = false;
    before?.focus();
  };
}
