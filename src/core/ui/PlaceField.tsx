import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import type { Place } from '@/core/store/serviceCheckoutSlice';
import { getCurrentLocation } from '@/core/utils/currentLocation';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = {
  /** Its address may still be looked up. */
  place: Place | null | undefined;
  /** Shown as long as no place is chosen. */
  hint: string;
  onLocate: (place: Place) => void;
  onChooseFromMap: () => void;
};

/** A place in a form: where the user is, or one from the map. */
export function PlaceField({ place, hint, onLocate, onChooseFromMap }: Props) {
  return (
    <View>
      <View style={styles.box}>
        <Icon name="map-marker-outline" size={20} color={colors.primary} />
        <CustomText numberOfLines={1} style={[styles.text, !place && styles.hint]}>
          {place ? place.address || '...' : hint}
        </CustomText>
        {/* The key drops a position that comes after another place was chosen. */}
        <PositionButton key={place && `${place.latitude},${place.longitude}`} onLocate={onLocate} />
      </View>
      <Press hitSlop={8} onPress={onChooseFromMap} style={styles.link}>
        <CustomText style={styles.linkText}>Choose from map</CustomText>
      </Press>
    </View>
  );
}

function PositionButton({ onLocate }: Pick<Props, 'onLocate'>) {
  const navigation = useAppNavigation();
  const { isRunning, run } = useOneRun();
  const report = useWhileShown(onLocate);
  const complain = useWhileShown(() => showError('Could not fetch current location.'));
  const locate = () => getCurrentLocation(navigation).then(report, complain);

  return (
    <Press
      aria-label="Use my location"
      aria-busy={isRunning}
      hitSlop={12}
      disabled={isRunning}
      onPress={() => run(locate)}
    >
      {isRunning ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <Icon name="crosshairs-gps" size={20} color={colors.primary} />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: normalizeHeight(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.sm },
  hint: { color: colors.textMuted },
  link: { alignSelf: 'flex-start', paddingVertical: 8 },
  linkText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
