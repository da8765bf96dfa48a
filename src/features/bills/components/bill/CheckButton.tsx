import { ActivityIndicator, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

export function CheckButton({
  isBusy,
  disabled,
  onPress,
}: {
  isBusy: boolean;
  disabled: boolean;
  onPress: () => void;
}) {
  return (
    <Press
      aria-busy={isBusy}
      disabled={disabled || isBusy}
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={colors.white} />
      ) : (
        <CustomText style={styles.text}>Check</CustomText>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 64,
    height: 26,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  disabled: { opacity: 0.5 },
  text: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
