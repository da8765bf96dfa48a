import { StyleSheet } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';

/** Styles that `CartCard` shares with its skeleton. */
export const cardStyles = StyleSheet.create({
  space: { paddingBottom: 16 },
  card: {
    padding: 16,
    gap: 12,
    backgroundColor: colors.white,
    borderRadius: borderRadius['2xl'],
    boxShadow: `0 2px 10px ${colors.black}0D`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  picture: { width: 40, height: 40, borderRadius: borderRadius.lg },
  lines: { flex: 1, minHeight: 40, gap: 12 },
});
