/*
 * Frames its children in a card, with an optional heading row above them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';

type Props = {
  title?: string;
  /** At the right of the title. */
  hint?: string;
  /**
   * Stacked with a gap of 12, which also separates them from the heading.
   */
  children: ReactNode;
};

/** A white card: one part of a cart, a checkout or an order. */
export function Card({ title, hint, children }: Props) {
  // The hint sits inside the heading row, so it is not shown without a title.
  return (
    <View style={styles.card}>
      {title && (
        <View style={styles.heading}>
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
          {hint && <CustomText style={styles.hint}>{hint}</CustomText>}
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The shared frame is spread first, so that the padding, gap and border colour given here win over
 * its own.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, padding: 14, gap: 12, borderColor: colors.surfaceDark },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm },
});
