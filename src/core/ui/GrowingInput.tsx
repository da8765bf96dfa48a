import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

type Props = Pick<TextInputProps, 'placeholder' | 'onChangeText'> & { value: string; maxHeight: number };

/** A field that is as high as its text, until it scrolls. */
export function GrowingInput({ value, maxHeight, placeholder, ...props }: Props) {
  return (
    <View style={[styles.box, { maxHeight }]}>
      {/* The blank gives a new line its height. */}
      <CustomText aria-hidden style={[styles.text, styles.measure]}>{`${value} `}</CustomText>
      <TextInput
        {...props}
        multiline
        value={value}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.textMuted}
        allowFontScaling={false}
        style={[styles.text, styles.input]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, overflow: 'hidden' },
  text: {
    paddingVertical: 11,
    paddingHorizontal: 0,
    color: colors.textMain,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.4,
    includeFontPadding: false,
  },
  measure: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, textAlignVertical: 'top' },
});
