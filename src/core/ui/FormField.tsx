import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { announce } from '@/core/platform/announce';
import { CustomText } from './CustomText';

type Props = {
  label?: string;
  /** Message below the field. There is always room for one line, so the form does not jump. */
  error?: string | false | null;
  children: ReactNode;
};

/** A part of a form: its label, what the user fills in, and what is wrong with it. */
export function FormField({ label, error, children }: Props) {
  useEffect(() => {
    if (error) announce(error);
  }, [error]);
  return (
    <View>
      {label ? <CustomText style={styles.label}>{label}</CustomText> : null}
      {children}
      <View aria-live="polite" style={styles.below}>
        {!!error && <CustomText style={styles.error}>{error}</CustomText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 4, color: colors.textMain, fontSize: fontSizes.xs * 1.1 },
  below: { minHeight: 16, paddingTop: 2, pointerEvents: 'none' },
  error: { color: colors.danger, fontSize: fontSizes.sm, lineHeight: 14 },
});
