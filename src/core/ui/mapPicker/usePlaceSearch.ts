import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import type { SelectedLocation } from '@/core/store/records';
import { fetchPlaceLocation, type PlacePrediction, searchPlaces } from '@/core/utils/placeSearch';

const PAUSE_MS = 500;
/** Shorter texts are searched for only when the user presses the keyboard's search key. */
const SHORTEST_SEARCH = 3;

/** Finds places by text and gives the one that was tapped last, unless the search has been closed meanwhile. */
export function usePlaceSearch(isOpen: boolean, onPick: (place: SelectedLocation) => void) {
  const [text, setText] = useState('');
  /** What is searched for: the text as it stood at the last pause. */
  const [searchText, setSearchText] = useState('');
  const tapped = useRef<PlacePrediction>(null);
  const query = useQuery({
    queryKey: cacheKeys.places(searchText),
    queryFn: () => searchPlaces(searchText),
    enabled: searchText !== '',
    retry: false,
  });

  const isLongEnough = text.length >= SHORTEST_SEARCH;
  const isCurrent = text === searchText;
  const places = (isCurrent && query.data) || [];
  const isSearching = isCurrent ? query.isFetching : isLongEnough;

  useEffect(() => {
    if (text.length < SHORTEST_SEARCH) return;
    const timer = setTimeout(() => setSearchText(text), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);

  useEffect(() => {
    const forgetTap = () => {
      tapped.current = null;
    };
    if (!isOpen) forgetTap();
    return forgetTap;
  }, [isOpen]);

  function searchNow() {
    if (isCurrent && text) query.refetch();
    else setSearchText(text);
  }

  async function handlePlaceSelect(place: PlacePrediction) {
    tapped.current = place;
    const location = await fetchPlaceLocation(place.place_id).catch(() => null);
    if (!location || tapped.current !== place) return;
    tapped.current = null;
    onPick({ address: place.description, location });
  }

  return {
    text,
    setText,
    searchNow,
    places,
    isSearching,
    hasFoundNothing: isLongEnough && !isSearching && places.length === 0,
    handlePlaceSelect,
  };
}
