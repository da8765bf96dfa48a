import { StyleSheet, Text, type TextProps } from 'react-native';
import { fonts } from '@/core/config/theme';

/** Ignores the phone's own text size, which would break the layout. */
export function CustomText({ style, ...props }: TextProps) {
  return <Text allowFontScaling={false} {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: fonts.regular, includeFontPadding: false },
});
