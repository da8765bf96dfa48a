import { Keyboard, StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';

/** A field for something of little weight: no box, just a line below the text. */
export function UnderlinedInput(props: Omit<TextInputProps, 'style'> & { placeholder: string }) {
  return (
    <TextInput
      aria-label={props.placeholder}
      placeholderTextColor={colors.textMuted}
      allowFontScaling={false}
      returnKeyType="done"
      onSubmitEditing={Keyboard.dismiss}
      {...props}
      style={styles.input}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    height: 40,
    padding: 0,
    color: colors.textMain,
    fontFamily: fonts.regular,
    fontSize: fontSizes.base,
    borderBottomWidth: 1,
    borderColor: colors.primary,
  },
});
