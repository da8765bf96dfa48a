import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '../CustomText';
import { Press } from '../Press';

type Props = { label: string; disabled?: boolean; onPress: () => void };

/** A text button at the right of a `Header`. */
export function HeaderLink({ label, disabled, onPress }: Props) {
  return (
    <Press disabled={disabled} hitSlop={12} onPress={onPress}>
      <CustomText style={[styles.label, disabled && styles.disabled]}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  label: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes.base },
  disabled: { color: colors.textMuted },
});
