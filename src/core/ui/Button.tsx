import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

type Props = {
  label: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function Button({
  label,
  onPress,
  loading,
  disabled,
  leftIcon,
  rightIcon,
  buttonStyle,
  textStyle,
}: Props) {
  const { color } = StyleSheet.flatten([styles.label, textStyle]);
  return (
    <Press
      aria-label={label}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={[styles.button, buttonStyle, disabled && styles.disabled]}
    >
      {loading ? (
        <ActivityIndicator size="small" color={color} />
      ) : (
        <>
          {leftIcon}
          <CustomText style={[styles.label, textStyle]}>{label}</CustomText>
          {rightIcon}
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    height: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: 8,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.lg,
  },
  disabled: { opacity: 0.7 },
  label: {
    flexShrink: 1,
    color: colors.white,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textAlign: 'center',
  },
});
