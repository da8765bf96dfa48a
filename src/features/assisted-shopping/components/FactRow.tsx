import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** A label and something that is more than a plain text. For those see `ValueRow`. */
export function FactRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <CustomText style={styles.label}>{label}</CustomText>
      {children}
    </View>
  );
}

/** The number that the customer says at the counter. */
export function PinRow({ label, pin }: { label: string; pin: string | null | undefined }) {
  return (
    <FactRow label={label}>
      <CustomText style={styles.pin}>{pin || '—'}</CustomText>
    </FactRow>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  pin: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base, letterSpacing: 2 },
});
