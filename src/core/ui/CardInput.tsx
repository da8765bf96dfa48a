import { type ReactNode, useRef } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { cardFrame } from './cardFrame';

type Props = Omit<TextInputProps, 'style'> & {
  label: string;
  /** Stands before the text, in the same size. */
  prefix?: string;
  /** In the upper right corner. */
  corner?: ReactNode;
};

/** The field that a screen is all about, such as the number to top up: a card in large type. */
export function CardInput({ label, prefix, corner, ...props }: Props) {
  const input = useRef<TextInput>(null);
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={() => input.current?.focus()} style={styles.card}>
      <View style={styles.head}>
        <CustomText style={styles.label}>{label}</CustomText>
        {corner}
      </View>
      <View style={styles.row}>
        {prefix && <CustomText style={styles.prefix}>{prefix}</CustomText>}
        <TextInput
          ref={input}
          aria-label={label}
          placeholderTextColor={colors.placeholder}
          allowFontScaling={false}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          {...props}
          style={styles.input}
        />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, paddingHorizontal: 16, paddingVertical: 12, gap: 4 },
  head: { minHeight: 26, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  prefix: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes['3xl'] },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes['3xl'],
    includeFontPadding: false,
  },
});
