/*
 * Sets a title and subtitle at the left of a row and gives the right to whatever the caller puts
 * there, such as the "See All" button of `MarketplaceCategories`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

type Props = { title: string; subtitle: string; children: ReactNode };

/** Above a part of the home page; `children` stand at its right. */
export function SectionHeading({ title, subtitle, children }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
        <CustomText style={styles.subtitle}>{subtitle}</CustomText>
      </View>
      {children}
    </View>
  );
}

/**
 * `flex: 1` on the texts takes the width left over, which pushes the children to the edge and
 * wraps a long title before it reaches them.
 */
const styles = StyleSheet.create({
  row: {
    paddingTop: 20,
    paddingHorizontal: 16,
    paddingBottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
  },
  texts: { flex: 1 },
  title: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.xl },
  subtitle: { color: colors.textMuted, fontSize: fontSizes.xs },
});
