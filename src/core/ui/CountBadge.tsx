import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { disc } from './disc';

/** The label of a button with such a counter on its icon. */
export const withCount = (label: string, count: number) => (count > 0 ? `${label}, ${shown(count)}` : label);

const shown = (count: number) => (count > 9 ? '9+' : String(count));

/** A small counter on the corner of the icon before it. Hidden at 0. */
export function CountBadge({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <CustomText style={styles.text}>{shown(count)}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...disc(20, colors.primaryDark),
    position: 'absolute',
    top: -8,
    right: -8,

    borderWidth: 1,
    borderColor: colors.white,

    pointerEvents: 'none',
  },
  text: { color: colors.white, fontFamily: fonts.regular, fontSize: 10, textAlign: 'center' },
});
