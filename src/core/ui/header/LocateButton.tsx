import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { setLocation } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { Loading } from '../Loading';
import { HeaderButton } from './HeaderButton';

/** Sets the delivery place to where the phone is, until the app closes. The saved address stays. */
export function LocateButton() {
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();

  async function handleGetCurrentLocation() {
    const { locationVersion } = store.getState().auth;
    // The user may choose another place meanwhile.
    const isWanted = () => store.getState().auth.locationVersion === locationVersion;
    try {
      const { latitude, longitude, address } = await getCurrentLocation(navigation);
      if (!isWanted()) return;
      store.dispatch(setLocation({ lat: latitude, lng: longitude, tempLocation: address }));
    } catch (error) {
      const { message } = error as { message?: string };
      if (isWanted()) showError(message || 'Could not fetch current location.');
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
