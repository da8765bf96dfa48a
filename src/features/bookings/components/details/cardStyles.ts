import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';

/** The cards of a booking's details, and of their placeholder. */
export const cardStyles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 14,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius['2xl'],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  line: { height: 1, backgroundColor: colors.mutedBorder },
});
