import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

export const PILL_HEIGHT = 24;

type Props = {
  label: string;
  color: string;
  disabled?: boolean;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
};

/** A small button on a card. */
export function Pill({ label, color, disabled, onPress, style }: Props) {
  return (
    <Press
      disabled={disabled}
      hitSlop={{ top: 10, bottom: 10, left: 4, right: 4 }}
      onPress={onPress}
      style={[styles.pill, style]}
    >
      <CustomText style={[styles.text, { color }]}>{label}</CustomText>
    </Press>
  );
}

export const pillStyles = StyleSheet.create({
  outlined: { borderColor: colors.primary },
  filled: { backgroundColor: colors.primary, borderColor: colors.primary },
  done: { backgroundColor: colors.card, borderColor: colors.card },
});

const styles = StyleSheet.create({
  pill: {
    height: PILL_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: borderRadius.full,
  },
  text: { fontFamily: fonts.semiBold, fontSize: fontSizes.xs * 1.1 },
});
