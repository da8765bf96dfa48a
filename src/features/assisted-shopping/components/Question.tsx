/*
 * Stacks a title, a hint and the caller's field, so that the parts of a form look alike. It knows
 * nothing of the field's value.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** A part of the request: what is asked, why, and the field for it. */
export function Question({ title, hint, children }: { title: string; hint: string; children: ReactNode }) {
  return (
    <View style={styles.question}>
      <CustomText style={styles.title}>{title}</CustomText>
      <CustomText style={styles.hint}>{hint}</CustomText>
      {children}
    </View>
  );
}

/**
 * The hint's margin adds to the gap: 8 above the field, against 4 between title and hint.
 */
const styles = StyleSheet.create({
  question: { gap: 4 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  hint: { marginBottom: 4, color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: 17 },
});
