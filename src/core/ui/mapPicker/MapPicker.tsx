import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { cacheKeys } from '@/core/api/cacheKeys';
import { borderRadius, colors, fontSizes, fonts, normalizeHeight, SCREEN_HEIGHT } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { MapPoint } from '@/core/platform/types';
import { getNearbySuggestions } from '@/core/utils/geocoding';
import { CustomText } from '../CustomText';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { ScreenScroll } from '../ScreenScroll';
import { SimpleActivityLoaderAnimation } from '../SimpleActivityLoaderAnimation';
import { Spoken } from '../Spoken';
import { LocationSearchModel } from './LocationSearchModel';
import { PinMap } from './PinMap';
import { PlaceRow } from './PlaceRow';
import type { MapChoice } from './useMapChoice';

type Props = { choice: MapChoice };

/** The body of a screen where a place is chosen: by search, by moving the map, or from nearby places. */
export function MapPicker({ choice }: Props) {
  const t = useTranslate();
  const [isSearching, setIsSearching] = useState(false);

  return (
    <>
      <Press onPress={() => setIsSearching(true)} style={styles.search}>
        <Icon name="magnify" size={20} color={colors.textMuted} />
        <CustomText style={styles.placeholder}>{t('pickAddress.searchPlaceholder')}</CustomText>
      </Press>
      <PinMap choice={choice} />
      <Spoken text={choice.address} />
      <Suggestions choice={choice} />
      <LocationSearchModel
        visible={isSearching}
        onClose={() => setIsSearching(false)}
        onLocationSelect={choice.moveTo}
      />
    </>
  );
}

function Suggestions({ choice }: Props) {
  const t = useTranslate();
  const { start, chosen, isLocating, moveTo } = choice;
  const { data: places = [], isLoading } = useNearbyPlacesQuery(chosen ?? (isLocating ? null : start));

  function renderPlaces(): ReactNode {
    if (isLoading || (isLocating && !chosen)) return <SimpleActivityLoaderAnimation />;
    if (places.length === 0) {
      return <CustomText style={styles.nothing}>{t('pickAddress.noSuggestions')}</CustomText>;
    }
    return (
      <ScreenScroll>
        {places.map(({ name, address, location }, index) => (
          <PlaceRow
            key={String(index)}
            name={name}
            address={address}
            // Nobody finds the way by a name alone.
            onPress={() => moveTo({ address: [name, address].filter(Boolean).join(', '), location })}
          />
        ))}
      </ScreenScroll>
    );
  }

  return (
    <View style={styles.panel}>
      <CustomText role="heading" style={styles.title}>
        {t('pickAddress.suggestedLocations')}
      </CustomText>
      {renderPlaces()}
    </View>
  );
}

function useNearbyPlacesQuery(point: MapPoint | null) {
  return useQuery({
    queryKey: cacheKeys.nearbyPlaces(point),
    queryFn: () => (point ? getNearbySuggestions(point) : []),
    enabled: point !== null,
  });
}

const styles = StyleSheet.create({
  search: {
    height: normalizeHeight(44),
    margin: 16,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  placeholder: { color: colors.textMuted, fontSize: fontSizes.sm, letterSpacing: 0.5 },
  panel: { height: SCREEN_HEIGHT * 0.3, paddingTop: 16, backgroundColor: colors.white },
  title: {
    paddingHorizontal: 16,
    paddingBottom: 8,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.lg,
  },
  nothing: { padding: 24, color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
