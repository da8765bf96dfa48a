import { StyleSheet, View } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { CustomText } from '../CustomText';
import { Picture } from '../Picture';
import { Press } from '../Press';

type Props = { name: string; address?: string; onPress: () => void };

export function PlaceRow({ name, address, onPress }: Props) {
  return (
    <Press onPress={onPress} style={styles.row}>
      <View style={styles.sign}>
        <Picture source={locationAddress} fit="contain" tintColor={colors.primary} style={styles.picture} />
      </View>
      <View style={styles.texts}>
        <CustomText numberOfLines={1} style={styles.name}>
          {name}
        </CustomText>
        {!!address && (
          <CustomText numberOfLines={1} style={styles.address}>
            {address}
          </CustomText>
        )}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10, paddingHorizontal: 16 },
  sign: disc(36, colors.surface),
  picture: { width: 18, height: 18 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  address: { color: colors.textMuted, fontSize: fontSizes.sm },
});
