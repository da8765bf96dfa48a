/*
 * Draws a coloured band with three fixed promises, each an icon and a short text. Nothing is
 * loaded or passed in.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

/**
 * The texts also serve as React keys, so no two may be equal. With "as const" the icon names keep
 * their literal types, which a plain string would lose.
 */
const promises = [
  { icon: 'lightning-bolt-outline', text: 'Quick Response' },
  { icon: 'star-check-outline', text: 'Certified Expertise' },
  { icon: 'check-decagram-outline', text: '100% Guarantee' },
] as const;

/** The same for every service. */
export function ServicePromises() {
  return (
    <View style={styles.band}>
      {promises.map(({ icon, text }) => (
        <View key={text} style={styles.promise}>
          <Icon name={icon} size={16} color={colors.white} />
          <CustomText style={styles.text}>{text}</CustomText>
        </View>
      ))}
    </View>
  );
}

/**
 * On a narrow screen or with large fonts, promises that don't fit move to the next row.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.primary,
  },
  promise: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.xs },
});
