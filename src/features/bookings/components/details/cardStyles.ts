import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { cardFrame } from '@/core/ui/cardFrame';

/** The cards of a booking's details, of their placeholder and of the checkout. */
export const cardStyles = StyleSheet.create({
  card: { ...cardFrame, padding: 16, gap: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  line: { height: 1, backgroundColor: colors.mutedBorder },
});
