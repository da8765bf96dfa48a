/*
 * Switches between a product's description and its table of specifications. The chosen tab is
 * local state that starts at the description; only the panel for that tab is rendered, so the
 * other is unmounted rather than hidden. Tab itself holds nothing and merely reports presses.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import type { MarketplaceSpec } from '../../types';

export function ProductTabs({ description, specs }: { description: string; specs: MarketplaceSpec[] }) {
  // The specifications tab is the only way to reach 'specs', and it is left out when there are
  // none, so such a product starts and stays on its description.
  const [tab, setTab] = useState<'description' | 'specs'>('description');
  // Rows 0, 2, 4 and so on are shaded, beginning with the first. Labels are the React keys and
  // must differ within one product.
  return (
    <View style={styles.block}>
      <View role="tablist" style={styles.tabs}>
        <Tab label="Description" isActive={tab === 'description'} onPress={() => setTab('description')} />
        {specs.length > 0 && (
          <Tab label="Specifications" isActive={tab === 'specs'} onPress={() => setTab('specs')} />
        )}
      </View>
      {tab === 'description' ? (
        <CustomText style={styles.description}>{description}</CustomText>
      ) : (
        <View style={styles.table}>
          {specs.map(({ label, value }, index) => (
            <View key={label} style={[styles.row, index % 2 === 0 && styles.shaded]}>
              <CustomText style={styles.label}>{label}</CustomText>
              <CustomText style={styles.value}>{value}</CustomText>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `aria-selected` tells assistive technology which tab is open, which is otherwise shown by colour
 * and font alone.
 */
function Tab({ label, isActive, onPress }: { label: string; isActive: boolean; onPress: () => void }) {
  return (
    <Press
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, isActive && styles.activeTab]}
    >
      <CustomText style={[styles.tabText, isActive && styles.activeTabText]}>{label}</CustomText>
    </Press>
  );
}

/**
 * Every tab has a bottom border of 2, white until active, so the underline appears without moving
 * the text. `overflow: 'hidden'` on `table` clips the shaded rows to its round corners. `value`
 * takes the width beside the label, where long values wrap, aligned right.
 */
const styles = StyleSheet.create({
  block: { gap: 14, paddingBottom: 16 },
  tabs: { flexDirection: 'row', gap: 24 },
  tab: { paddingBottom: 8, borderBottomWidth: 2, borderColor: colors.white },
  activeTab: { borderColor: colors.primary },
  tabText: { color: colors.textMuted, fontSize: fontSizes.base },
  activeTabText: { color: colors.primary, fontFamily: fonts.semiBold },
  description: { color: colors.textMain, fontSize: fontSizes.base, lineHeight: 22 },
  table: { overflow: 'hidden', borderRadius: borderRadius.lg },
  row: { paddingHorizontal: 12, paddingVertical: 11, flexDirection: 'row', gap: 16 },
  shaded: { backgroundColor: colors.surface },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: {
    flex: 1,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.sm,
    textAlign: 'right',
  },
});
