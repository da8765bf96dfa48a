import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

export type NearbyFilter = 'freeDelivery' | 'offers';

type Props = {
  /** Name of the chosen sort order, if any. */
  sortName?: string;
  filters: Record<NearbyFilter, boolean>;
  onSort: () => void;
  onToggle: (filter: NearbyFilter) => void;
};

export function NearbyFilterChips({ sortName, filters, onSort, onToggle }: Props) {
  const color = (isActive: boolean) => (isActive ? colors.primary : colors.textMain);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.area}
      contentContainerStyle={styles.row}
    >
      <Chip
        label={sortName ?? 'Sort by'}
        isActive={Boolean(sortName)}
        onPress={onSort}
        after={<Icon name="chevron-down" size={16} color={color(Boolean(sortName))} />}
      />
      <Chip label="Free Delivery" isActive={filters.freeDelivery} onPress={() => onToggle('freeDelivery')} />
      <Chip
        label="Offers"
        isActive={filters.offers}
        onPress={() => onToggle('offers')}
        before={<Icon name="tag-outline" size={14} color={color(filters.offers)} />}
      />
    </ScrollView>
  );
}

type ChipProps = {
  label: string;
  isActive: boolean;
  onPress: () => void;
  before?: ReactNode;
  after?: ReactNode;
};

function Chip({ label, isActive, onPress, before, after }: ChipProps) {
  return (
    <Press aria-selected={isActive} onPress={onPress} style={[styles.chip, isActive && styles.activeChip]}>
      {before}
      <CustomText style={[styles.label, isActive && styles.activeLabel]}>{label}</CustomText>
      {after}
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
  label: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  activeLabel: { color: colors.primary },
});
