import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
} from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { FormField } from './FormField';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = TextInputProps & {
  ref?: Ref<TextInput>;
  label?: string;
  leftIcon?: ReactNode;
  rightChild?: ReactNode;
  type?: 'text' | 'password';
  /** A password that can't be shown. It is always selected as a whole, so that any edit replaces all of it. */
  isHidden?: boolean;
  inputColor?: string;
  /** With semicircular ends. */
  isRound?: boolean;
  textStyle?: StyleProp<TextStyle>;
  error?: string | false | null;
};

export function CustomTextInput({
  ref,
  label,
  leftIcon,
  rightChild,
  type = 'text',
  isHidden = false,
  inputColor = colors.white,
  isRound = false,
  textStyle,
  error,
  ...props
}: Props) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const [shown, setShown] = useState(false);
  const [focused, setFocused] = useState(false);
  const [selection, setSelection] = useState<TextInputProps['selection']>();
  const password = type === 'password';
  const { multiline, numberOfLines = 3 } = props;
  const isLocked = props.editable === false;
  /** Others are locked only for a while, and must keep their focus and lines. */
  const isReadOnly = isLocked && !props.onChangeText;
  const hintColor = inputColor === colors.card ? colors.textMuted : colors.placeholder;

  /** Sets it anew after each tap into the text. */
  const selectAll = () => setSelection({ start: 0, end: props.value?.length });

  return (
    <FormField label={label} error={error}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        disabled={isLocked}
        onPress={() => input.current?.focus()}
        style={[
          styles.box,
          { backgroundColor: inputColor },
          isRound && styles.round,
          multiline && [styles.area, { height: numberOfLines * LINE_HEIGHT + 24 }],
          focused && styles.focused,
          !!error && styles.wrong,
        ]}
      >
        {leftIcon}
        <View style={[styles.field, !!leftIcon && styles.afterIcon, !!rightChild && styles.beforeChild]}>
          {isReadOnly ? (
            // Android would show the end of a long text in an input.
            <CustomText
              numberOfLines={1}
              style={[styles.text, !props.value && { color: hintColor }, textStyle]}
            >
              {props.value || props.placeholder}
            </CustomText>
          ) : (
            <TextInput
              ref={input}
              aria-label={label}
              placeholderTextColor={hintColor}
              // On iOS, number keyboards have no key to close them unless the field names one.
              returnKeyType={NUMBER_KEYBOARDS.test(props.keyboardType ?? '') ? 'done' : undefined}
              autoComplete="off"
              {...props}
              // iOS lets nobody edit a text that is longer, not even to make it shorter.
              maxLength={props.maxLength && Math.max(props.maxLength, props.value?.length ?? 0)}
              onFocus={(event) => {
                setFocused(true);
                if (isHidden) selectAll();
                props.onFocus?.(event);
              }}
              onBlur={(event) => {
                setFocused(false);
                props.onBlur?.(event);
              }}
              selection={isHidden ? selection : props.selection}
              onSelectionChange={isHidden ? selectAll : props.onSelectionChange}
              secureTextEntry={password && (isHidden || !shown)}
              autoCorrect={false}
              allowFontScaling={false}
              style={[styles.text, styles.input, multiline && styles.lines, textStyle]}
            />
          )}
        </View>
        {password && !isHidden ? (
          <Press
            aria-label={shown ? 'Hide password' : 'Show password'}
            hitSlop={20}
            onPress={() => setShown(!shown)}
          >
            <Icon name={shown ? 'eye-off-outline' : 'eye-outline'} size={20} color={colors.placeholder} />
          </Press>
        ) : (
          rightChild
        )}
      </Pressable>
    </FormField>
  );
}

const LINE_HEIGHT = fontSizes.sm * 1.5;
const NUMBER_KEYBOARDS = /pad$|^numeric$/;

const styles = StyleSheet.create({
  box: {
    height: normalizeHeight(44),
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.inputBorder,
    borderRadius: borderRadius.lg,
  },
  round: { borderRadius: borderRadius.full },
  area: { alignItems: 'stretch', paddingVertical: 12 },
  focused: { borderColor: colors.primary },
  wrong: { borderColor: colors.danger },
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  text: {
    color: colors.textMain,
    fontFamily: fonts.regular,
    fontSize: fontSizes.sm,
    letterSpacing: 0.5,
  },
  input: { width: '100%', height: '100%', padding: 0 },
  lines: { lineHeight: LINE_HEIGHT, textAlignVertical: 'top' },
  afterIcon: { marginLeft: 12 },
  beforeChild: { marginRight: 12 },
});
