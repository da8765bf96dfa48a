import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = {
  title?: string;
  /** At the right of the title. */
  hint?: string;
  children: ReactNode;
};

/** A white card: one part of a cart, a checkout or an order. */
export function Card({ title, hint, children }: Props) {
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

const styles = StyleSheet.create({
  card: {
    padding: 14,
    gap: 12,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.surfaceDark,
    borderRadius: borderRadius['2xl'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  hint: { color: colors.textMuted, fontSize: fontSizes.sm },
});
