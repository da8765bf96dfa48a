import { SCREEN_HEIGHT } from '@/core/config/theme';

/**
 * Style of an `Animated.View` that slides in from below. Not an `entering` animation: on phones that would hold the
 * view at its first size and place until it ends, and ignore what loads meanwhile.
 */
export const slideIn = {
  animationName: {
    from: { transform: [{ translateY: SCREEN_HEIGHT }] },
    to: { transform: [{ translateY: 0 }] },
  },
  animationDuration: 250,
  animationTimingFunction: 'ease-out',
} as const;
