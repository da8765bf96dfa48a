import { StyleSheet, View } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Picture } from './Picture';

type Props = {
  title: string;
  /** Empty while it is still being looked up. */
  address: string;
};

/** An address in a checkout. It is changed on an earlier screen. */
export function ExpressAddressOption({ title, address }: Props) {
  return (
    <View style={styles.row}>
      <Picture source={locationAddress} fit="contain" tintColor={colors.primary} style={styles.sign} />
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.address}>{address || '...'}</CustomText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  sign: { width: 22, height: 22 },
  texts: { flex: 1, gap: 4 },
  title: { color: colors.textMuted, fontSize: fontSizes.base },
  address: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
