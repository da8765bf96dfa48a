/*
 * Draws a centred line with a shield and the name of the payment network, without props or state.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

export function SecuredByFpx() {
  return (
    <View style={styles.bar}>
      <Icon name="shield-check" size={16} color={colors.darkGreen} />
      <CustomText style={styles.text}>Secured by PayNet FPX</CustomText>
    </View>
  );
}

/**
 * justifyContent centres the icon and the text as one pair, 6 apart; without it, they would sit at
 * the left edge of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 10,
  },
  text: { color: colors.darkGreen, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
