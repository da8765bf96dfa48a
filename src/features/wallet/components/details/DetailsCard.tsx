import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';

type Props = { title?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

export function DetailsCard({ title, style, children }: Props) {
  return (
    <View style={[styles.card, style]}>
      {title && (
        <CustomText role="heading" style={styles.title}>
          {title}
        </CustomText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, padding: 16, gap: 12 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
});
