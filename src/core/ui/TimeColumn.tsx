import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useSteady } from '@/core/utils/useSteady';
import { CustomText } from './CustomText';
import { Press } from './Press';

export const TIME_ROW_HEIGHT = 40;
/** Browsers report the last position after 100 ms. */
const REST_MS = 150;
const LONGEST_TURN_MS = 500;

export type Wheel = {
  /** Resolves once the column has chosen what a turning wheel comes to show, or shows after half a second. */
  settle(): Promise<void>;
};

type Props = {
  ref: Ref<Wheel>;
  label: string;
  options: { value: number; text: string; disabled: boolean }[];
  chosen: number;
  onChoose: (value: number) => void;
};

/**
 * A wheel of hours or minutes. Up to three rows show at a time, the chosen one as the second. It is chosen by a tap, or
 * by turning the wheel.
 */
export function TimeColumn({ ref, label, options, chosen, onChoose }: Props) {
  const wheel = useRef<ScrollView>(null);
  const row = options.findIndex(({ value }) => value === chosen);
  const offset = useRef(row * TIME_ROW_HEIGHT);
  /** Null until a hand turns the wheel. Screen readers scroll too, but only to read. */
  const hand = useRef<'on' | 'off'>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tellSettled = useRef<() => void>(undefined);

  const turnTo = (index: number, animated = true) =>
    wheel.current?.scrollTo({ y: index * TIME_ROW_HEIGHT, animated });

  const shownRow = () =>
    Math.min(Math.max(Math.round(offset.current / TIME_ROW_HEIGHT), 0), options.length - 1);

  function stopTimer() {
    clearTimeout(timer.current);
    timer.current = undefined;
  }

  const choose = useSteady(() => {
    stopTimer();
    const { value, disabled } = options[shownRow()];
    // At once: a wheel that rolls back slowly on a busy phone could choose an hour on its way.
    if (disabled) turnTo(row, false);
    else if (value !== chosen) onChoose(value);
    tellSettled.current?.();
  });

  function hold() {
    hand.current = 'on';
    stopTimer();
  }

  function waitForRest() {
    stopTimer();
    timer.current = setTimeout(choose, REST_MS);
  }

  function letGo() {
    if (!hand.current) return;
    hand.current = 'off';
    waitForRest();
  }

  function follow(position: number) {
    offset.current = position;
    if (hand.current === 'off') waitForRest();
  }

  useImperativeHandle(ref, () => ({
    async settle() {
      if (hand.current !== 'on' && !timer.current) return;
      const limit = setTimeout(choose, LONGEST_TURN_MS);
      await new Promise<void>((resolve) => {
        tellSettled.current = resolve;
      });
      clearTimeout(limit);
    },
  }));

  const show = useEffectEvent((index: number) => {
    if (index !== shownRow()) turnTo(index);
  });
  useEffect(() => show(row), [row]);

  return (
    <ScrollView
      ref={wheel}
      role="radiogroup"
      // On phones, what scrolls knows no other name for it.
      accessibilityLabel={label}
      showsVerticalScrollIndicator={false}
      snapToInterval={TIME_ROW_HEIGHT}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onContentSizeChange={() => turnTo(row, false)}
      // Phones report the hand as a drag, browsers as touches.
      onScrollBeginDrag={hold}
      onTouchMove={hold}
      onScrollEndDrag={letGo}
      onTouchEnd={letGo}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      style={styles.column}
      contentContainerStyle={styles.rows}
    >
      {options.map(({ value, text, disabled }) => (
        <Press
          key={value}
          role="radio"
          aria-checked={value === chosen}
          disabled={disabled}
          onPress={() => {
            // The wheel follows, and must not choose where it was.
            hand.current = null;
            stopTimer();
            onChoose(value);
          }}
          style={[styles.row, value === chosen && styles.chosen, disabled && styles.disabled]}
        >
          <CustomText style={[styles.text, value === chosen && styles.chosenText]}>{text}</CustomText>
        </Press>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    maxHeight: 3 * TIME_ROW_HEIGHT,
    backgroundColor: colors.background,
    borderRadius: borderRadius.xl,
  },
  // Lets the first and the last row become the second one in sight.
  rows: { paddingVertical: TIME_ROW_HEIGHT },
  row: {
    height: TIME_ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.xl,
  },
  chosen: { backgroundColor: `${colors.primary}15` },
  disabled: { opacity: 0.5 },
  text: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  chosenText: { color: colors.textMain, fontFamily: fonts.semiBold },
});
