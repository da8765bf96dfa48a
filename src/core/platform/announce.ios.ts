import { AccessibilityInfo } from 'react-native';

/** Lets the screen reader say it once it has said what the user has just touched. */
export function announce(text: string): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
