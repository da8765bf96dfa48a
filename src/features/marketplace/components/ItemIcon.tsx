/*
 * Draws an icon on a tinted square, with both the tint and the icon taken from one colour.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius } from '@/core/config/theme';
import { Icon, type IconName } from '@/core/ui/Icon';
import type { Colour } from '../types';

/** Stands for an item of a cart or an order. */
export function ItemIcon({ icon, color, size = 60 }: { icon: IconName; color: Colour; size?: number }) {
  // The `18` is a hex alpha, about 9% opaque, so `color` must be a six-digit hex colour. The icon
  // follows the box: a size of 60 gives 60 / 2 - 2 = 28.
  return (
    <View style={[styles.box, { width: size, height: size, backgroundColor: `${color}18` }]}>
      <Icon name={icon} size={size / 2 - 2} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: borderRadius.xl },
});
