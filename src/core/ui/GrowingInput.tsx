import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';

type Props = Pick<TextInputProps, 'placeholder' | 'onChangeText'> & { value: string; maxHeight: number };

/** A field that is as high as its text. Beyond `maxHeight` it scrolls. */
export function GrowingInput({ value, maxHeight, placeholder, onChangeText }: Props) {
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.box, { maxHeight }, focused && styles.focused]}>
      {/* Gives the height. The blank makes a new line count. */}
      <CustomText aria-hidden style={[styles.text, styles.measure]}>{`${value} `}</CustomText>
      <TextInput
        multiline
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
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
  box: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.card,
    borderRadius: borderRadius['3xl'],
  },
  focused: { borderColor: colors.primary },
  text: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: colors.textMain,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    lineHeight: fontSizes.base * 1.4,
    includeFontPadding: false,
  },
  measure: { opacity: 0 },
  input: { ...StyleSheet.absoluteFill, textAlignVertical: 'top' },
});
