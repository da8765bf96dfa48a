import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

/** In the corner of a service's picture. */
export function CertifiedBadge() {
  return (
    <View style={styles.badge}>
      <Icon name="check-decagram" size={14} color={colors.white} />
      <CustomText style={styles.text}>Certified</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 12,
    left: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 4,
    backgroundColor: `${colors.black}99`,
    borderRadius: borderRadius.full,
    pointerEvents: 'none',
  },
  text: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.xs },
});
