/*
 * Shows a fixed row of shop promises, each an icon on a disc above a short text.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';

/**
 * The line breaks hold each text to two lines, so the columns end level. Icons double as React
 * keys and must not repeat; `as const` keeps their names as literal types.
 */
const PROMISES = [
  { icon: 'truck-fast-outline', text: 'Free\nShipping' },
  { icon: 'shield-check-outline', text: 'Buyer\nProtection' },
  { icon: 'refresh', text: 'Easy\nReturns' },
  { icon: 'star-circle-outline', text: 'Authentic\nProducts' },
] as const;

export function ProductPromises() {
  return (
    <View style={styles.row}>
      {PROMISES.map(({ icon, text }) => (
        <View key={icon} style={styles.cell}>
          <View style={styles.ground}>
            <Icon name={icon} size={22} color={colors.primary} />
          </View>
          <CustomText style={styles.text}>{text}</CustomText>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives every cell the same width, whatever the length of its text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', gap: 6 },
  ground: disc(44, colors.primaryLight),
  text: { color: colors.textMain, fontSize: fontSizes.xs, lineHeight: 14, textAlign: 'center' },
});
