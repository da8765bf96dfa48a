import type { View } from 'react-native';

/** Nothing to do on phones: there the app hides what lies below from screen readers. */
export function holdFocus(_view: View): () => void {
  return () => {};
}
