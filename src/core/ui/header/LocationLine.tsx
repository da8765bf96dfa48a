import { StyleSheet, View } from 'react-native';
import locationPin from '@/assets/visuals/locationPin.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { CustomText } from '../CustomText';
import { Picture } from '../Picture';
import { Press } from '../Press';

/** The current delivery address. A press lets the user choose another. */
export function LocationLine() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const address = useAppSelector(({ auth }) => auth.tempLocation.trim());
  const chooseAddress = () =>
    navigation.navigate('Address', { openFromProfile: false, showCurrentLocationOption: true });

  return (
    <Press onPress={chooseAddress}>
      <CustomText style={styles.label}>{t('home.yourLocation')}</CustomText>
      <View style={styles.row}>
        <Picture source={locationPin} fit="contain" style={styles.pin} />
        <CustomText numberOfLines={1} style={styles.address}>
          {address}
        </CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  label: { color: colors.white, fontSize: fontSizes.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pin: { width: 20, height: 20, marginLeft: -4 },
  address: { flex: 1, color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
});
