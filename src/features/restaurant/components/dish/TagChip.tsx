import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import type { MenuTag } from '../../types';
import { TagPill } from '../TagPill';

const SHOWN_MS = 2500;
/** Sideways only half the gap to the next chip. */
const HIT_SLOP = { top: 12, right: 4, bottom: 12, left: 4 };

/** A `TagPill` that shows its name for a moment when pressed. */
export function TagChip({ tag }: { tag: MenuTag }) {
  const [isNamed, setIsNamed] = useState(false);

  useEffect(() => {
    if (!isNamed) return;
    const timer = setTimeout(() => setIsNamed(false), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isNamed]);

  return (
    <View style={styles.chip}>
      <Press hitSlop={HIT_SLOP} onPress={() => setIsNamed(!isNamed)}>
        <TagPill tag={tag} />
      </Press>
      {isNamed && (
        <View role="tooltip" style={styles.bubble}>
          <CustomText numberOfLines={1} style={styles.name}>
            {tag.name?.toUpperCase()}
          </CustomText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // In a row the bubble may be wider than the chip.
  chip: { flexDirection: 'row' },
  bubble: {
    position: 'absolute',
    bottom: '100%',
    left: 0,
    marginBottom: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    backgroundColor: colors.textMain,
    borderRadius: borderRadius.lg,
  },
  name: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.xs },
});
