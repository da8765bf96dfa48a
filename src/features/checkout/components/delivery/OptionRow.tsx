/*
 * Lays out an icon, a label above its value, and a text link at the right. It holds no state, and
 * `onPress` decides what the link does. The link's accessible name joins both texts, as in
 * "Change: Delivery Time", which tells several such links on one page apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';

type Props = { icon: ReactNode; label: string; value: string; link: string; onPress: () => void };

/** A time or place, with a link to change or open it. */
export function OptionRow({ icon, label, value, link, onPress }: Props) {
  return (
    <View style={styles.row}>
      {icon}
      <View style={styles.texts}>
        <CustomText style={styles.label}>{label}</CustomText>
        <CustomText style={styles.value}>{value}</CustomText>
      </View>
      <Press aria-label={`${link}: ${label}`} hitSlop={14} onPress={onPress}>
        <CustomText style={styles.link}>{link}</CustomText>
      </Press>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that is left, which keeps the link at the right edge.
 */
const styles = StyleSheet.create({
  row: { padding: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  link: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
