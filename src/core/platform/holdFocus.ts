import type { View } from 'react-native';

/** Nothing to do: screen readers of phones stay inside views with `aria-modal`. */
export function holdFocus(_view: View): () => void {
  return () => {};
}
