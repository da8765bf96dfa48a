import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** What the customer should know about a payment that is still on its way. */
export const PaymentNotice = ({ style, ...props }: ComponentProps<typeof CustomText>) => (
  <CustomText {...props} style={[styles.notice, style]} />
);

const styles = StyleSheet.create({
  notice: {
    padding: 12,
    color: colors.textMain,
    fontSize: fontSizes.sm,
    lineHeight: 20,
    textAlign: 'center',
    backgroundColor: colors.infoBanner,
    borderRadius: borderRadius.lg,
  },
});
