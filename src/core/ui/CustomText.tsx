import { StyleSheet, Text, type TextProps } from 'react-native';
import { fonts } from '@/core/config/theme';

export function CustomText({ style, ...props }: TextProps) {
  return <Text {...props} style={[styles.text, style]} />;
}

const styles = StyleSheet.create({
  text: { fontFamily: fonts.regular, includeFontPadding: false },
});
