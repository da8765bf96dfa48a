import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = { label: string; checked: boolean; onChange: (checked: boolean) => void };

export function Checkbox({ label, checked, onChange }: Props) {
  return (
    <Press
      role="checkbox"
      aria-checked={checked}
      hitSlop={8}
      onPress={() => onChange(!checked)}
      style={styles.row}
    >
      <View style={[styles.box, checked && styles.checked]}>
        {checked && <Icon name="check-bold" size={14} color={colors.white} />}
      </View>
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.placeholder,
    borderRadius: borderRadius.md,
  },
  checked: { backgroundColor: colors.primary, borderColor: colors.primary },
  label: { flexShrink: 1, color: colors.textMain, fontSize: fontSizes.sm },
});
