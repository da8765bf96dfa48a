import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import type { MapHandle, MapPoint, Point, Region } from '@/core/platform/types';
import type { SelectedLocation } from '@/core/store/records';
import { getAddressFromCoordinates, UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import { checkLocationPermission } from '@/core/utils/permissions';
import { isSamePlace } from '@/core/utils/points';

/** `address` is set when it is known already. */
type Position = Point & { address?: string };

/** The signal aborts when the position is no longer needed. */
export type FindPosition = (signal: AbortSignal) => Promise<Position>;

export type MapChoiceOptions = {
  /** Where the map starts. This is not a choice yet. */
  start: MapPoint | null;
  /**
   * Finds the first choice, unless the user makes one earlier. May be a place that is known already: if its address
   * is missing, it is looked up again.
   */
  findStart?: FindPosition;
  /** Called with an empty address as soon as a place is chosen, and again once its address is known. */
  onChoose: (place: SelectedLocation) => void;
  /**
   * Reads the choice from where `onChoose` stores it. Needed when that outlives the picker: a late address
   * must not bring an earlier place back.
   */
  getChosen?: () => MapPoint | null | undefined;
  /** Uses the open map service for addresses: free, but slower. */
  usesOpenMap?: boolean;
};

const SPAN = { latitudeDelta: 0.005, longitudeDelta: 0.005 };
const MOVE_MS = 1000;
/** Nobody waits longer to leave. */
const LONGEST_GLIDE_MS = 1500;

export type MapChoice = ReturnType<typeof useMapChoice>;

/** Keeps choice and map together: the chosen place is always the one under the pin. */
export function useMapChoice({ start, findStart, onChoose, getChosen, usesOpenMap }: MapChoiceOptions) {
  const map = useRef<MapHandle>(null);
  const isMapReady = useRef(false);
  /** Where the map is, or is moving to. */
  const pinned = useRef(start);
  const positionRequest = useRef<AbortController>(null);
  /** Set while the map moves. It may do so since before the user is looked for. */
  const move = useRef<{ end: Promise<void>; finish: () => void; isBeforeSearch?: boolean }>(null);
  /** The next move is the way to a place that is chosen already. */
  const isMoveKnown = useRef(false);
  const lastChosen = useRef<MapPoint>(null);
  const hasTriedStart = useRef(false);
  const [region, setRegion] = useState(start && regionAt(start));
  const [chosen, setChosen] = useState<MapPoint | null>(null);
  /** Of the chosen place, once it is known. */
  const [address, setAddress] = useState('');
  const [isLocating, setIsLocating] = useState(findStart !== undefined);

  const stopLocating = useCallback(() => {
    positionRequest.current?.abort();
    positionRequest.current = null;
    setIsLocating(false);
  }, []);

  function report(place: SelectedLocation) {
    setAddress(place.address);
    onChoose(place);
  }

  async function choose({ address: text, location }: SelectedLocation) {
    // An address that was not found is looked up again.
    const known = text === UNKNOWN_LOCATION ? '' : text;
    pinned.current = location;
    lastChosen.current = location;
    setChosen(location);
    report({ address: known, location });
    if (known) return;
    const isStillChosen = () =>
      lastChosen.current === location && (!getChosen || isSamePlace(getChosen(), location));
    const found = await getAddressFromCoordinates(location.lat, location.lng, usesOpenMap, isStillChosen);
    if (isStillChosen()) report({ address: found, location });
  }

  function moveTo(place: SelectedLocation) {
    stopLocating();
    const target = regionAt(place.location);
    if (isMapReady.current) {
      // To where the map is already, there is no move. Apple's maps would miss the end of the next one.
      const isThere = isSamePlace(pinned.current, place.location);
      isMoveKnown.current = !isThere;
      map.current?.moveTo(target, isThere ? 0 : MOVE_MS);
    } else {
      setRegion(target);
    }
    choose(place);
  }

  async function locate(findPosition: FindPosition) {
    stopLocating();
    if (move.current) move.current.isBeforeSearch = true;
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

  function endMove() {
    isMoveKnown.current = false;
    move.current?.finish();
    move.current = null;
  }

  const locateAtStart = useEffectEvent(async () => {
    if (!findStart || chosen) return;
    // The first attempt may have sent the user to the screen that asks for the permission. Another one
    // without it would do so again, and again.
    const isUseful = !hasTriedStart.current || (await checkLocationPermission()) === 'granted';
    hasTriedStart.current = true;
    if (isUseful) locate(findStart);
  });
  useFocusEffect(
    useCallback(() => {
      locateAtStart();
      // Once the user has left the screen, its choice must not change any more.
      return stopLocating;
    }, [stopLocating]),
  );

  return {
    start,
    map,
    region,
    chosen,
    address,
    isLocating,
    moveTo,
    locate,
    handleMapReady() {
      isMapReady.current = true;
      // Until now, iPhones report only where a move begins.
      endMove();
    },
    handleMove() {
      if (isMoveKnown.current) {
        isMoveKnown.current = false;
        return;
      }
      let finish = () => {};
      const end = new Promise<void>((resolve) => {
        finish = resolve;
      });
      move.current ??= { end, finish };
    },
    handleRegionChangeComplete({ latitude: lat, longitude: lng }: Region) {
      const location = { lat, lng };
      if (isMapReady.current && !isSamePlace(pinned.current, location)) {
        // Who moves the map no longer needs the position, unless the map still glides from before.
        if (!move.current?.isBeforeSearch) stopLocating();
        choose({ address: '', location });
      }
      endMove();
    },
    /** For leaving the screen: a map that still glides chooses what lies under the pin once it rests. */
    async untilResting(): Promise<void> {
      const limit = new Promise<void>((resolve) => setTimeout(resolve, LONGEST_GLIDE_MS));
      await Promise.race([move.current?.end, limit]);
    },
    /** The chosen place. A map that still glides decides it when it rests. */
    async getFinalChoice(): Promise<MapPoint | null> {
      await move.current?.end;
      return lastChosen.current;
    },
  };
}

function regionAt({ lat, lng }: MapPoint): Region {
  return { latitude: lat, longitude: lng, ...SPAN };
}
