import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import whiteCard from '@/assets/visuals/whiteCard.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Picture } from '@/core/ui/Picture';

export type CardSize = { cardWidth: number; cardHeight: number };

/** The background of the cards over the map. */
export function StatusCard({ cardWidth, cardHeight, children }: CardSize & { children: ReactNode }) {
  return (
    <View style={[styles.card, { width: cardWidth, height: cardHeight }]}>
      <Picture source={whiteCard} fit="contain" style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

export const cardTexts = StyleSheet.create({
  column: { flex: 1, gap: 2 },
  headline: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  label: {
    color: colors.primaryDark,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    letterSpacing: 0.8,
  },
  message: { color: colors.muted, fontSize: fontSizes.sm },
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
});
