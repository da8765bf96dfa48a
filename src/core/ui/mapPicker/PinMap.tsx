import { ActivityIndicator, StyleSheet, View } from 'react-native';
import userPin from '@/assets/visuals/userPin.png';
import { colors } from '@/core/config/theme';
import { MapView } from '@/core/platform/MapView';
import { locateUser } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { commonStyles } from '../commonStyles';
import { Icon } from '../Icon';
import { Loading } from '../Loading';
import { Picture } from '../Picture';
import { Press } from '../Press';
import type { MapChoice } from './useMapChoice';

/** A map that is moved under a fixed pin, with a button that finds the user. */
export function PinMap({ choice }: { choice: MapChoice }) {
  const navigation = useAppNavigation();
  const { map, region, isLocating, locate, handleMapReady, handleMove, handleRegionChangeComplete } = choice;
  return (
    <View style={styles.area}>
      {region ? (
        <>
          <MapView
            ref={map}
            region={region}
            showsUser
            onReady={handleMapReady}
            onMove={handleMove}
            onSettled={handleRegionChangeComplete}
          />
          <View style={styles.pinArea}>
            <Picture source={userPin} fit="contain" style={styles.pin} />
          </View>
        </>
      ) : (
        <Loading style={commonStyles.loadingContainer}>
          <ActivityIndicator size="small" color={colors.primary} />
        </Loading>
      )}
      <Press
        aria-label="Use my location"
        disabled={isLocating}
        onPress={() => locate((signal) => locateUser(navigation, signal))}
        style={commonStyles.currentLocationButton}
      >
        {isLocating ? (
          <ActivityIndicator size="small" color={colors.primary} />
        ) : (
          <Icon name="navigation-variant" size={22} color={colors.primary} />
        )}
      </Press>
    </View>
  );
}

const PIN = 46;

const styles = StyleSheet.create({
  area: { flex: 1 },
  pinArea: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  /** Its tip is at the centre of the map. */
  pin: { width: PIN, height: PIN, marginBottom: PIN },
});
