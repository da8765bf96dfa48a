import { StyleSheet, View } from 'react-native';
import { CustomText } from './CustomText';
import { commonStyles } from './commonStyles';
import { Press } from './Press';

type Props = { actions: { label: string; color: string; disabled?: boolean; onPress: () => void }[] };

/** The text buttons at the end of a sheet. */
export function SheetActions({ actions }: Props) {
  return (
    <View style={styles.row}>
      {actions.map(({ label, color, disabled, onPress }) => (
        <Press
          key={label}
          disabled={disabled}
          hitSlop={8}
          onPress={onPress}
          style={[styles.action, disabled && styles.disabled]}
        >
          <CustomText style={[commonStyles.dialogButton, { color }]}>{label}</CustomText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', gap: 24 },
  action: { paddingVertical: 8 },
  disabled: { opacity: 0.5 },
});
