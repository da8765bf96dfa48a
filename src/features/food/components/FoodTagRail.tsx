import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { capitalizeWords } from '@/core/utils/words';
import type { FoodTag } from '../types';

type Props = { tags: FoodTag[]; selectedId: number | undefined; onSelect: (id: number) => void };

export function FoodTagRail({ tags, selectedId, onSelect }: Props) {
  const rail = useRef<ScrollView>(null);

  /** The page may open with a tag that is far to the right. */
  function showSelected() {
    const middle = (tags.findIndex(({ id }) => id === selectedId) + 0.5) * WIDTH;
    rail.current?.scrollTo({ x: Math.max(0, middle - SCREEN_WIDTH / 2), animated: false });
  }

  return (
    <ScrollView
      ref={rail}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={showSelected}
      contentContainerStyle={styles.rail}
    >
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

const WIDTH = 84;

const styles = StyleSheet.create({
  rail: { paddingTop: 16, paddingHorizontal: 8 },
  tag: { width: WIDTH, alignItems: 'center', gap: 6 },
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
