import type { ViewStyle } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';

/** Style of a white card with a thin edge. */
export const cardFrame = {
  backgroundColor: colors.white,
  borderWidth: 1,
  borderColor: colors.mutedBorder,
  borderRadius: borderRadius['2xl'],
} satisfies ViewStyle;
