import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { setLocation } from '@/core/store/authSlice';
import { useAppDispatch } from '@/core/store/store';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { Loading } from '../Loading';
import { HeaderButton } from './HeaderButton';

/** Sets the delivery place to where the phone is, until the app closes. The saved address stays. */
export function LocateButton() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isRunning, run } = useOneRun();

  async function handleGetCurrentLocation() {
    try {
      const { latitude, longitude, address } = await getCurrentLocation(navigation);
      dispatch(setLocation({ lat: latitude, lng: longitude, tempLocation: address }));
    } catch (error) {
      const { message } = error as { message?: string };
      showError(message || 'Could not fetch current location.');
    }
  }

  if (isRunning) {
    return (
      <Loading aria-label="Locating" style={styles.busy}>
        <ActivityIndicator size="small" color={colors.white} />
      </Loading>
    );
  }
  return (
    <HeaderButton
      label="Use my location"
      icon="crosshairs-gps"
      onPress={() => run(handleGetCurrentLocation)}
    />
  );
}

const styles = StyleSheet.create({
  busy: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
