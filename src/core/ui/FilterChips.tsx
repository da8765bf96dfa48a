import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

/** A row of chips above a list, to be scrolled sideways. */
export function FilterChips({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.area}
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  );
}

/** Opens the choice of a sort order. `sortName` is the chosen one, unless it is the default. */
export function SortChip({ sortName, onPress }: { sortName?: string; onPress: () => void }) {
  return (
    <FilterChip
      label={sortName ?? 'Sort by'}
      isActive={Boolean(sortName)}
      onPress={onPress}
      iconAfter="chevron-down"
    />
  );
}

type Props = {
  label: string;
  isActive: boolean;
  onPress: () => void;
  iconBefore?: IconName;
  iconAfter?: IconName;
};

export function FilterChip({ label, isActive, onPress, iconBefore, iconAfter }: Props) {
  const color = isActive ? colors.primary : colors.textMain;
  return (
    <Press aria-selected={isActive} onPress={onPress} style={[styles.chip, isActive && styles.activeChip]}>
      {iconBefore && <Icon name={iconBefore} size={14} color={color} />}
      <CustomText style={[styles.label, { color }]}>{label}</CustomText>
      {iconAfter && <Icon name={iconAfter} size={16} color={color} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 0, marginTop: 12, marginBottom: 14 },
  row: { paddingHorizontal: 16, gap: 8 },
  chip: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  activeChip: { backgroundColor: colors.surface, borderColor: colors.primary },
  label: { fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
