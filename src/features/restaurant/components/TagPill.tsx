import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import type { MenuTag } from '../types';

/** A tag that customers gave a dish, such as "tasty", and how often. */
export function TagPill({ tag: { icon, name, count } }: { tag: MenuTag }) {
  return (
    <View style={styles.pill}>
      <Picture source={icon} fit="contain" style={styles.icon} />
      <CustomText aria-label={`${name}, ${count}`} style={styles.count}>
        {count}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 6,
    paddingVertical: 3,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.itemTagBorder,
    borderRadius: borderRadius.full,
  },
  icon: { width: 14, height: 14 },
  count: { color: colors.textMain, fontSize: fontSizes.xs },
});
