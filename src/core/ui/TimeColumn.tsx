import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

export const TIME_ROW_HEIGHT = 40;
/** Browsers report the last position after 100 ms. */
const REST_MS = 150;

type Props = {
  label: string;
  options: { value: number; text: string; disabled: boolean }[];
  chosen: number;
  onChoose: (value: number) => void;
};

/**
 * A wheel of hours or minutes. Up to three rows show at a time, the chosen one as the second. It is chosen by a tap, or
 * by turning the wheel.
 */
export function TimeColumn({ label, options, chosen, onChoose }: Props) {
  const wheel = useRef<ScrollView>(null);
  const row = options.findIndex(({ value }) => value === chosen);
  const [offset, setOffset] = useState(row * TIME_ROW_HEIGHT);
  /** Null until a hand turns the wheel. Screen readers scroll too, but only to read. */
  const [hand, setHand] = useState<'on' | 'off' | null>(null);

  const letGo = () => setHand((current) => current && 'off');

  const turnTo = (index: number, animated = true) =>
    wheel.current?.scrollTo({ y: index * TIME_ROW_HEIGHT, animated });

  const rowAt = (position: number) =>
    Math.min(Math.max(Math.round(position / TIME_ROW_HEIGHT), 0), options.length - 1);

  const rest = useEffectEvent((position: number) => {
    const turnedTo = rowAt(position);
    if (turnedTo === row) return;
    const { value, disabled } = options[turnedTo];
    // At once: a wheel that rolls back slowly on a busy phone could choose an hour on its way.
    if (disabled) turnTo(row, false);
    else onChoose(value);
  });
  useEffect(() => {
    if (hand !== 'off') return;
    const timer = setTimeout(() => rest(offset), REST_MS);
    return () => clearTimeout(timer);
  }, [hand, offset]);

  const follow = useEffectEvent((index: number) => {
    if (index !== rowAt(offset)) turnTo(index);
  });
  useEffect(() => follow(row), [row]);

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
      onScrollBeginDrag={() => setHand('on')}
      onTouchMove={() => setHand('on')}
      onScrollEndDrag={letGo}
      onTouchEnd={letGo}
      onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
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
            setHand(null);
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
