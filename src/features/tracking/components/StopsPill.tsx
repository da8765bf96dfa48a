import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Props = { stopsCount: number; onPress: () => void };

/** Says that the rider has other orders to deliver first. */
export function StopsPill({ stopsCount, onPress }: Props) {
  return (
    <Press onPress={onPress} style={styles.pill}>
      <Icon name="bike" size={22} color={colors.white} />
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.title}>
          {`${stopsCount} quick ${stopsCount === 1 ? 'stop' : 'stops'} ahead`}
        </CustomText>
        <CustomText style={styles.hint}>Tap to learn why</CustomText>
      </View>
      <Icon name="chevron-right" size={20} color={colors.white} />
    </Press>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '82%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 10,
    backgroundColor: `${colors.textMain}D1`,
    borderRadius: borderRadius.full,
  },
  texts: { flexShrink: 1 },
  title: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  hint: { color: colors.white, fontSize: fontSizes.xs, opacity: 0.8 },
});
