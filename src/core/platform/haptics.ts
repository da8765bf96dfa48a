import { AndroidHaptics, ImpactFeedbackStyle, impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import { platformVariant } from '@/core/config/platformVariant';

export function lightTap(): void {
  const tap =
    platformVariant === 'ios'
      ? impactAsync(ImpactFeedbackStyle.Light)
      : // Follows the system's setting for touch feedback.
        performAndroidHapticsAsync(AndroidHaptics.Virtual_Key);
  tap.catch(() => {});
}
