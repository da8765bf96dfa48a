import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

/** A titled group of `ProfileOption` rows. */
export function ProfileCategory({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  title: {
    marginBottom: 8,
    color: colors.muted,
    fontFamily: fonts.medium,
    fontSize: fontSizes.sm,
    letterSpacing: 0.5,
  },
  rows: { overflow: 'hidden', backgroundColor: colors.white, borderRadius: borderRadius.xl },
});
