import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { MapHandle, Region } from '@/core/platform/types';
import type { SelectedLocation } from '@/core/store/records';
import { getAddressFromCoordinates, type MapPoint } from '@/core/utils/geocoding';

/** A position whose address need not be looked up brings it along. */
type Position = { latitude: number; longitude: number; address?: string };

/** The signal ends a search for the position that nobody waits for any more. */
export type FindPosition = (signal: AbortSignal) => Promise<Position>;

export type MapChoiceOptions = {
  /** Where the map begins. That is no choice yet. */
  start: MapPoint | null;
  /** Finds what is chosen at the opening, unless the user is quicker. */
  findStart?: FindPosition;
  /** Called with an empty address when the place is chosen, and again when its address has been found. */
  onChoose: (place: SelectedLocation) => void;
  /**
   * Reads the chosen place from where `onChoose` keeps it. Needed where it outlives the picker: an address that is
   * found late must not bring an earlier place back.
   */
  getChosen?: () => MapPoint | null | undefined;
  /** Looks addresses up in the open map service, which costs nothing but is slower. */
  usesOpenMap?: boolean;
};

const SPAN = { latitudeDelta: 0.005, longitudeDelta: 0.005 };
const MOVE_MS = 1000;

/** Keeps the choice and the map together: what is chosen is always the place under the pin. */
export function useMapChoice({ start, findStart, onChoose, getChosen, usesOpenMap }: MapChoiceOptions) {
  const map = useRef<MapHandle>(null);
  const isMapReady = useRef(false);
  /** What the map shows or moves to. */
  const pinned = useRef(start);
  const positionRequest = useRef<AbortController>(null);
  const [region, setRegion] = useState(start && regionAt(start));
  const [chosen, setChosen] = useState<MapPoint | null>(null);
  const [isLocating, setIsLocating] = useState(findStart !== undefined);

  const stopLocating = useCallback(() => {
    positionRequest.current?.abort();
    positionRequest.current = null;
    setIsLocating(false);
  }, []);

  async function choose(place: SelectedLocation) {
    const { location } = place;
    stopLocating();
    pinned.current = location;
    setChosen(location);
    onChoose(place);
    if (place.address) return;
    const address = await getAddressFromCoordinates(location.lat, location.lng, usesOpenMap);
    if (isSamePlace(getChosen ? getChosen() : pinned.current, location)) onChoose({ address, location });
  }

  function moveTo(place: SelectedLocation) {
    const target = regionAt(place.location);
    if (isMapReady.current) map.current?.moveTo(target, MOVE_MS);
    else setRegion(target);
    choose(place);
  }

  async function locate(findPosition: FindPosition) {
    stopLocating();
    const request = new AbortController();
    positionRequest.current = request;
    setIsLocating(true);
    const position = await findPosition(request.signal).catch(() => null);
    if (request.signal.aborted) return;
    stopLocating();
    if (!position?.latitude || !position.longitude) return;
    const { latitude: lat, longitude: lng, address = '' } = position;
    moveTo({ address, location: { lat, lng } });
  }

  const locateAtStart = useEffectEvent(() => {
    if (findStart) locate(findStart);
  });
  useEffect(() => locateAtStart(), []);
  // Who has gone on does not want the place to change behind their back.
  useFocusEffect(useCallback(() => stopLocating, [stopLocating]));

  return {
    map,
    region,
    chosen,
    isLocating,
    moveTo,
    locate,
    handleMapReady() {
      isMapReady.current = true;
      // A place that was chosen while the map was loading.
      if (pinned.current) map.current?.moveTo(regionAt(pinned.current), 0);
    },
    handleRegionChangeComplete({ latitude: lat, longitude: lng }: Region) {
      const location = { lat, lng };
      if (isMapReady.current && !isSamePlace(pinned.current, location)) choose({ address: '', location });
    },
  };
}

function regionAt({ lat, lng }: MapPoint): Region {
  return { latitude: lat, longitude: lng, ...SPAN };
}

const METRES_IN_DEGREE = 111_195;

/** A map that was sent to a place comes to rest within a few metres of it. */
function isSamePlace(one: MapPoint | null | undefined, other: MapPoint): boolean {
  if (!one) return false;
  const north = one.lat - other.lat;
  const east = (one.lng - other.lng) * Math.cos((one.lat * Math.PI) / 180);
  return Math.hypot(north, east) * METRES_IN_DEGREE < 5;
}
