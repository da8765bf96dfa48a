import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

export const TIME_ROW_HEIGHT = 40;

type Props = {
  label: string;
  options: { value: number; text: string; disabled: boolean }[];
  chosen: number;
  onChoose: (value: number) => void;
};

/** A scrolling column of hours or minutes. Up to three rows show at a time, the chosen one as the second. */
export function TimeColumn({ label, options, chosen, onChoose }: Props) {
  const list = useRef<ScrollView>(null);
  const row = options.findIndex(({ value }) => value === chosen);

  return (
    <ScrollView
      ref={list}
      role="radiogroup"
      aria-label={label}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => list.current?.scrollTo({ y: (row - 1) * TIME_ROW_HEIGHT, animated: false })}
      style={styles.column}
    >
      {options.map(({ value, text, disabled }) => (
        <Press
          key={value}
          role="radio"
          aria-checked={value === chosen}
          disabled={disabled}
          onPress={() => onChoose(value)}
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
