/*
 * Shows food tags as a row of icons that scrolls sideways. The parent owns the selection: a tap
 * only reports the tag's id, and the highlight moves when a new `selectedId` comes back.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { capitalizeWords } from '@/core/utils/words';
import type { FoodTag } from '../types';

/**
 * While `selectedId` is undefined, no tag is highlighted.
 */
type Props = { tags: FoodTag[]; selectedId: number | undefined; onSelect: (id: number) => void };

export function FoodTagRail({ tags, selectedId, onSelect }: Props) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rail}>
      {tags.map(({ id, name, icon }) => {
        const isSelected = id === selectedId;
        return (
          <Press key={id} aria-selected={isSelected} onPress={() => onSelect(id)} style={styles.tag}>
            <Picture source={icon} style={[styles.icon, isSelected && styles.selectedIcon]} />
            <CustomText numberOfLines={1} style={[styles.name, isSelected && styles.selectedName]}>
              {capitalizeWords(name)}
            </CustomText>
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * Unselected icons have a border too, in white, so selecting one changes only its colour and
 * shifts nothing. The selected styles come later in their arrays and therefore win.
 */
const styles = StyleSheet.create({
  rail: { paddingTop: 16, paddingHorizontal: 8 },
  tag: { width: 84, alignItems: 'center', gap: 6 },
  icon: {
    width: 60,
    height: 60,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: borderRadius['2xl'],
  },
  selectedIcon: { borderColor: colors.primary },
  name: { maxWidth: 80, color: colors.textMain, fontSize: fontSizes.sm },
  selectedName: { color: colors.primary, fontFamily: fonts.medium },
});
