import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';

/** Only a mark: the whole card can be pressed. */
export function PlusBadge({ style }: { style: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.badge, style]}>
      <Icon name="plus" size={18} color={colors.white} />
    </View>
  );
}

const SIZE = 24;

const styles = StyleSheet.create({
  badge: { ...disc(SIZE, colors.primary), position: 'absolute' },
});
