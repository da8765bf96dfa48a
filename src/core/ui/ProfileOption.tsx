import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, normalizeHeight } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { disc } from './disc';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = {
  icon: ReactNode;
  title: string;
  onPress: () => void;
  /** Colour of the title. */
  color?: string;
  isLast?: boolean;
};

export function ProfileOption({ icon, title, onPress, color = colors.textMain, isLast = false }: Props) {
  return (
    <Press onPress={onPress} style={[styles.row, !isLast && styles.divided]}>
      <View style={styles.icon}>{icon}</View>
      <CustomText style={[styles.title, { color }]}>{title}</CustomText>
      <Icon name="chevron-right" size={20} color={colors.muted} />
    </Press>
  );
}

const ICON = 36;

const styles = StyleSheet.create({
  row: {
    height: normalizeHeight(54),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
  },
  divided: { borderBottomWidth: 1, borderColor: colors.mutedBorder },
  icon: disc(ICON, colors.background),
  title: { flex: 1, fontSize: fontSizes.base },
});
