import { StyleSheet, Text, type TextProps } from 'react-native';
import { fonts } from '@/core/config/theme';

/** Texts keep the size that the layout gives them, whatever the phone's own text size is. */
export function CustomText({ style, ...props }: TextProps) {
  return <Text allowFontScaling={false} {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: fonts.regular, includeFontPadding: false },
});
