import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { MenuTag } from '../types';

const SHOWN_MS = 2500;

/** How often customers gave a dish this praise. A touch tells which one it is. */
export function TagChip({ tag: { name, icon, count } }: { tag: MenuTag }) {
  const [isNamed, setIsNamed] = useState(false);

  useEffect(() => {
    if (!isNamed) return;
    const timer = setTimeout(() => setIsNamed(false), SHOWN_MS);
    return () => clearTimeout(timer);
  }, [isNamed]);

  return (
    <View>
      <Press
        aria-label={`${name}, ${count}`}
        hitSlop={8}
        onPress={() => setIsNamed(!isNamed)}
        style={styles.chip}
      >
        <Picture source={icon} fit="contain" style={styles.icon} />
        <CustomText style={styles.count}>{count}</CustomText>
      </Press>
      {isNamed && (
        <View role="tooltip" style={styles.bubble}>
          <CustomText numberOfLines={1} style={styles.name}>
            {name?.toUpperCase()}
          </CustomText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.itemTagBorder,
    borderRadius: borderRadius.full,
  },
  icon: { width: 16, height: 16 },
  count: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.xs },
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
