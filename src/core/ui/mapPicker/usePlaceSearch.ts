import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import type { SelectedLocation } from '@/core/store/records';
import { fetchPlaceLocation, type PlacePrediction, searchPlaces } from '@/core/utils/placeSearch';
import { useSearchText } from '@/core/utils/useSearchText';
import { isSearchable } from '@/core/utils/words';

/**
 * Finds places by text, a short one only with the keyboard's search key. `onPick` gets the last one tapped, unless the
 * search was closed meanwhile.
 */
export function usePlaceSearch(isOpen: boolean, onPick: (place: SelectedLocation) => void) {
  const { text, searchText, searchNow, changeText } = useSearchText(isSearchable);
  const tapped = useRef<PlacePrediction>(null);
  const query = useQuery({
    queryKey: cacheKeys.places(searchText),
    queryFn: () => searchPlaces(searchText),
    enabled: searchText !== '',
    retry: false,
  });

  const isLongEnough = isSearchable(text);
  const isCurrent = text === searchText;
  const places = (isCurrent && query.data) || [];
  const isSearching = isCurrent ? query.isFetching : isLongEnough;

  useEffect(() => {
    const forgetTap = () => {
      tapped.current = null;
    };
    if (!isOpen) forgetTap();
    return forgetTap;
  }, [isOpen]);

  async function handlePlaceSelect(place: PlacePrediction) {
    tapped.current = place;
    const location = await fetchPlaceLocation(place.place_id).catch(() => null);
    if (!location || tapped.current !== place) return;
    tapped.current = null;
    onPick({ address: place.description, location });
  }

  return {
    text,
    changeText,
    /** For the keyboard's search key. */
    submit() {
      if (isCurrent && text) query.refetch();
      else searchNow(text);
    },
    places,
    isSearching,
    hasFoundNothing: isLongEnough && !isSearching && places.length === 0,
    handlePlaceSelect,
  };
}
