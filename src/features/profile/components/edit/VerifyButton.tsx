import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

type Props = { label: string; disabled?: boolean; onPress: () => void };

export function VerifyButton({ label, disabled, onPress }: Props) {
  return (
    <Press disabled={disabled} onPress={onPress} style={[styles.button, disabled && styles.disabled]}>
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    marginBottom: 16,
    padding: 12,
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.primary,
    borderRadius: borderRadius.lg,
  },
  disabled: { opacity: 0.4 },
  label: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
