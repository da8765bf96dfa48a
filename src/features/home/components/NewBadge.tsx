/*
 * Draws a small "NEW" label for the corner of a tile.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

export function NewBadge() {
  return (
    <View style={styles.badge}>
      <CustomText style={styles.text}>NEW</CustomText>
    </View>
  );
}

/**
 * Positioned absolutely, it takes no room in the layout and is placed against the parent it is put
 * into.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.md,
  },
  text: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.xs },
});
