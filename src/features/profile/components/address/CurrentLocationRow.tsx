import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { setLocation } from '@/core/store/authSlice';
import { useAppDispatch } from '@/core/store/store';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { getAddressFromCoordinates } from '@/core/utils/geocoding';
import { useAppNavigation, useCloseScreen } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';

/** Makes the user's position the delivery place. The saved addresses do not change. */
export function CurrentLocationRow() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const closeScreen = useCloseScreen();
  const dispatch = useAppDispatch();
  const { isRunning, run } = useOneRun();

  async function handleUseCurrentLocation() {
    const position = await getLocationWithWatch().catch(() => null);
    if (!position) return navigation.navigate('Location', { openFromRoot: true });
    const { latitude: lat, longitude: lng } = position;
    if (!lat || !lng) return;
    dispatch(setLocation({ lat, lng, tempLocation: await getAddressFromCoordinates(lat, lng) }));
    closeScreen();
  }

  return (
    <>
      <Press hitSlop={20} onPress={() => run(handleUseCurrentLocation)} style={styles.row}>
        <Icon name="navigation-variant" size={20} color={colors.primary} />
        <CustomText style={styles.label}>{t('address.useCurrentLocation')}</CustomText>
      </Press>
      <ActivityModal isVisible={isRunning} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  label: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
