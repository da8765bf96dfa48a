import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';

/** What leads to the request of an e-invoice looks like this. The row around it can be pressed. */
export function RequestNow() {
  return (
    <View style={styles.request}>
      <CustomText style={styles.text}>Request Now</CustomText>
      <Icon name="chevron-right" size={20} color={colors.primary} />
    </View>
  );
}

const styles = StyleSheet.create({
  request: { flexDirection: 'row', alignItems: 'center' },
  text: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
