import { AccessibilityInfo, type View } from 'react-native';

/** Brings screen readers into the view. They stay in it, because the app hides what lies below from them. */
export function holdFocus(view: View): () => void {
  // As if a window had opened, for which they look around anew. The types lack this event.
  AccessibilityInfo.sendAccessibilityEvent(view, 'windowStateChange' as never);
  return () => {};
}
