import { AccessibilityInfo, type View } from 'react-native';
import { platformVariant } from '@/core/config/platformVariant';

/** Before that the phone may not even have the view, and would drop the call. */
const OPENING_MS = 500;

/** On Android as if a window had opened, for which screen readers look around anew. The types lack this event. */
const CALL = platformVariant === 'ios' ? 'focus' : ('windowStateChange' as never);

/** Brings screen readers into the view. They stay in it, because the app hides what lies below from them. */
export function holdFocus(view: View): () => void {
  const timer = setTimeout(() => AccessibilityInfo.sendAccessibilityEvent(view, CALL), OPENING_MS);
  return () => clearTimeout(timer);
}
