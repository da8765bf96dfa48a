import type { View } from 'react-native';

/** A phone's screen reader stays inside a view that is marked with `aria-modal`. */
export function holdFocus(_view: View): () => void {
  return () => {};
}
