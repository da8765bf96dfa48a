/*
 * Shows a quantity between a minus and a plus button. It holds no number of its own: a tap reports
 * the new quantity, and the display changes only once the parent passes it back.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/**
 * `onChange` receives the resulting quantity, not the step: plus at 3 reports 4.
 */
type Props = { quantity: number; onChange: (quantity: number) => void };

/** Minus ends at 1; plus has no end. */
export function ProductQuantity({ quantity, onChange }: Props) {
  // With `<=` a quantity of 0 would lock the minus as well. From 2 a tap reports 1, and the next
  // render disables the button.
  const isLeast = quantity <= 1;
  return (
    <View style={styles.stepper}>
      <Press
        aria-label="Less"
        disabled={isLeast}
        hitSlop={6}
        onPress={() => onChange(quantity - 1)}
        style={[styles.button, isLeast && styles.disabled]}
      >
        <Icon name="minus" size={16} color={isLeast ? colors.textMuted : colors.primary} />
      </Press>
      <CustomText style={styles.quantity}>{quantity}</CustomText>
      <Press aria-label="More" hitSlop={6} onPress={() => onChange(quantity + 1)} style={styles.button}>
        <Icon name="plus" size={16} color={colors.primary} />
      </Press>
    </View>
  );
}

/**
 * The minimum width keeps the buttons from shifting between narrow and wide digits. With a
 * `hitSlop` of 6 the 32-wide buttons answer to touches over 44.
 */
const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.surface,
    borderRadius: borderRadius.full,
  },
  button: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  quantity: {
    minWidth: 26,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.base,
    textAlign: 'center',
  },
});
