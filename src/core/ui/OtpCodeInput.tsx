import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { digitKeyboard } from './digitKeyboard';
import { fillBoxes } from './fillBoxes';
import { useFocusSoon } from './useFocusSoon';

const EMPTY = ['', '', '', ''];

type Props = {
  /** Checks the code. Until it resolves nothing can be typed; then the boxes are cleared. */
  onCodeFilled: (code: string) => Promise<void>;
};

/** One box for each digit of a one-time code. */
export function OtpCodeInput({ onCodeFilled }: Props) {
  const isScreenInFront = useIsFocused();
  const fields = useRef<(TextInput | null)[]>([]);
  const [boxes, setBoxes] = useState(EMPTY);
  const [isChecking, setIsChecking] = useState(false);
  const [current, setCurrent] = useState<number | null>(null);
  /** The box that will have the focus as soon as the phone has moved it. */
  const next = useRef<number | null>(null);

  // Not if the customer has tapped a box meanwhile.
  useFocusSoon(isScreenInFront && !isChecking, () => (current === null ? fields.current[0] : null));

  const check = useEffectEvent(async (code: string) => {
    Keyboard.dismiss();
    setIsChecking(true);
    await onCodeFilled(code);
    next.current = null;
    setBoxes(EMPTY);
    setIsChecking(false);
  });
  useEffect(() => {
    if (!boxes.includes('')) check(boxes.join(''));
  }, [boxes]);

  function moveTo(index: number) {
    const field = fields.current[index];
    next.current = field ? index : null;
    field?.focus();
  }

  function handleFocus(index: number) {
    setCurrent(index);
    if (index === next.current) next.current = null;
  }

  function handleChange(index: number, text: string) {
    // Quick fingers type before the focus has moved on. The former box then reports its own digit and theirs.
    const ahead = text ? next.current : null;
    const at = ahead ?? index;
    setBoxes((before) => fillBoxes(before, at, ahead === null ? text : text.slice(-1)));
    if (text) moveTo(at + 1);
  }

  function handleBackspace(index: number) {
    if (index === 0) return;
    setBoxes((before) => before.map((box, at) => (at === index || at === index - 1 ? '' : box)));
    moveTo(index - 1);
  }

  return (
    <View style={[styles.row, isChecking && styles.checking]}>
      {boxes.map((digit, index) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place in the row
          key={index}
          ref={(field) => {
            fields.current[index] = field;
          }}
          aria-label={`Digit ${index + 1}`}
          value={digit}
          editable={!isChecking}
          keyboardType={digitKeyboard}
          returnKeyType="done"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          selectTextOnFocus
          allowFontScaling={false}
          onFocus={() => handleFocus(index)}
          onBlur={() => setCurrent(null)}
          onChangeText={(text) => handleChange(index, text)}
          onKeyPress={({ nativeEvent }) => nativeEvent.key === 'Backspace' && handleBackspace(index)}
          style={[styles.box, index === current && styles.current, digit !== '' && styles.filled]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  checking: { opacity: 0.6 },
  box: {
    width: 64,
    height: 64,
    padding: 0,
    textAlign: 'center',
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes['3xl'],
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.xl,
  },
  current: { borderColor: colors.primary60 },
  filled: { borderColor: colors.primary },
});
