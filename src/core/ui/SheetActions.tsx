import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CustomText } from './CustomText';
import { commonStyles } from './commonStyles';
import { Press } from './Press';

export type SheetAction = {
  label: string;
  color: string;
  disabled?: boolean;
  /** It works, and can't be pressed again meanwhile. */
  loading?: boolean;
  /** It can't be pressed yet, without looking so. */
  isHeld?: boolean;
  onPress: () => void;
};

/** The text buttons at the end of a sheet. */
export function SheetActions({ actions }: { actions: SheetAction[] }) {
  return (
    <View style={styles.row}>
      {actions.map(({ label, color, disabled, loading = false, isHeld, onPress }) => (
        <Press
          key={label}
          aria-busy={loading}
          disabled={disabled || loading || isHeld}
          hitSlop={8}
          onPress={onPress}
          style={[styles.action, disabled && styles.disabled]}
        >
          {loading && <ActivityIndicator size="small" color={color} />}
          <CustomText style={[commonStyles.dialogButton, { color }]}>{label}</CustomText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  disabled: { opacity: 0.5 },
});
