import { AccessibilityInfo, type View } from 'react-native';

/** Brings screen readers into the view. They stay in it, because the app hides what lies below from them. */
export function holdFocus(view: View): () => void {
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  return () => {};
}
