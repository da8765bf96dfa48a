import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { followPosition, setLocation } from '@/core/store/authSlice';
import { useAppDispatch } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { getLocationWithWatch } from '@/core/utils/currentLocation';
import { getAddressFromCoordinates } from '@/core/utils/geocoding';
import { useAppNavigation } from '@/core/utils/routes';
import { useOneRun } from '@/core/utils/useOneRun';

/** Makes the user's position the delivery place. The saved addresses do not change. */
export function CurrentLocationRow() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isRunning, run } = useOneRun();

  async function handleUseCurrentLocation() {
    const position = await getLocationWithWatch().catch(() => null);
    // The user may have left or chosen an address meanwhile.
    if (!navigation.isFocused()) return;
    if (!position) {
      // The next screen finds out why. After that, the app takes the position by itself.
      dispatch(followPosition());
      return navigation.navigate('Location', { openFromRoot: true });
    }
    const { latitude: lat, longitude: lng } = position;
    if (!lat || !lng) return;
    const tempLocation = await getAddressFromCoordinates(lat, lng);
    if (!navigation.isFocused()) return;
    dispatch(setLocation({ lat, lng, tempLocation }));
    navigation.goBack();
  }

  return (
    <Press
      aria-busy={isRunning}
      hitSlop={20}
      onPress={() => run(handleUseCurrentLocation)}
      style={styles.row}
    >
      {isRunning ? (
        <ActivityIndicator size={20} color={colors.primary} />
      ) : (
        <Icon name="navigation-variant" size={20} color={colors.primary} />
      )}
      <CustomText style={styles.label}>{t('address.useCurrentLocation')}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  label: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
