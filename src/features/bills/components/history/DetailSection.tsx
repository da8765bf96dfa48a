import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** A part of the details, below a line. */
export function DetailSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16, gap: 12, borderTopWidth: 1, borderColor: colors.line },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
