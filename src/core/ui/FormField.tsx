import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Spoken } from './Spoken';

type Props = {
  label?: string;
  /** Message below the field. There is always room for one line, so the form does not jump. */
  error?: string | false | null;
  children: ReactNode;
};

/** Time for the next character. Half of a value is often wrong, and must not be called so yet. */
const TYPING_MS = 1500;

/** A part of a form: its label, what the user fills in, and what is wrong with it. */
export function FormField({ label, error, children }: Props) {
  return (
    <View>
      {label ? <CustomText style={styles.label}>{label}</CustomText> : null}
      {children}
      <Spoken text={error || ''} pauseMs={TYPING_MS} style={styles.below}>
        {!!error && <CustomText style={styles.error}>{error}</CustomText>}
      </Spoken>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 4, color: colors.textMain, fontSize: fontSizes.xs * 1.1 },
  below: { minHeight: 16, paddingTop: 2, pointerEvents: 'none' },
  error: { color: colors.danger, fontSize: fontSizes.sm, lineHeight: 14 },
});
