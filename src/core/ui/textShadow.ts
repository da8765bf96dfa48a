import { colors } from '@/core/config/theme';

/** Keeps white texts on pictures readable. Without an offset, iOS draws no shadow. */
export const textShadow = {
  textShadowColor: `${colors.black}80`,
  textShadowRadius: 4,
  textShadowOffset: { width: 0, height: 0 },
};
