import { useFocusEffect } from '@react-navigation/native';
import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useCallback, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight } from '@/core/config/theme';
import type { Point } from '@/core/platform/types';
import type { Place } from '@/core/store/serviceCheckoutSlice';
import { locateUser } from '@/core/utils/currentLocation';
import { getAddressFromCoordinates } from '@/core/utils/geocoding';
import { useAppNavigation } from '@/core/utils/routes';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { Press } from './Press';

type Props = {
  /** Its address may still be looked up. */
  place: Place | null | undefined;
  /** Shown as long as no place is chosen. */
  hint: string;
  /** Called without the address as soon as the user is found, and again once it is known. */
  onLocate: (place: Place) => void;
  onChooseFromMap: () => void;
};

const SEARCH = ['locateForForm'];

/** Whether a `PlaceField` looks for the user. Its form waits, or it would go on with the place from before. */
export const useIsLocating = () => useIsMutating({ mutationKey: SEARCH }) > 0;

/** A place in a form: where the user is, or one from the map. */
export function PlaceField({ place, hint, onLocate, onChooseFromMap }: Props) {
  // Another place may be chosen before the address is known.
  const addAddress = useWhileShown((located: Place) => {
    if (place?.latitude === located.latitude && place.longitude === located.longitude) onLocate(located);
  });

  async function take({ latitude, longitude }: Point) {
    onLocate({ address: '', latitude, longitude });
    const address = await getAddressFromCoordinates(latitude, longitude, true);
    addAddress({ address, latitude, longitude });
  }

  return (
    <View>
      <View style={styles.box}>
        <Icon name="map-marker-outline" size={20} color={colors.primary} />
        <CustomText numberOfLines={1} style={[styles.text, !place && styles.hint]}>
          {place ? place.address || '...' : hint}
        </CustomText>
        <PositionButton onFind={take} />
      </View>
      <Press hitSlop={8} onPress={onChooseFromMap} style={styles.link}>
        <CustomText style={styles.linkText}>Choose from map</CustomText>
      </Press>
    </View>
  );
}

function PositionButton({ onFind }: { onFind: (point: Point) => void }) {
  const navigation = useAppNavigation();
  const search = useRef<AbortController>(null);
  const { isPending, mutate } = useMutation({
    mutationKey: SEARCH,
    mutationFn: (signal: AbortSignal) => locateUser(navigation, signal),
  });

  function locate() {
    search.current?.abort();
    search.current = new AbortController();
    mutate(search.current.signal, { onSuccess: onFind });
  }

  // Nobody needs it any more after leaving, such as for the map.
  useFocusEffect(useCallback(() => () => search.current?.abort(), []));

  return (
    <Press
      aria-label="Use my location"
      aria-busy={isPending}
      hitSlop={12}
      disabled={isPending}
      onPress={locate}
    >
      {isPending ? (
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
