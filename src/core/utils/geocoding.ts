import { DEV, GOOGLE_API_KEY, GOOGLE_MAPS_URL, NOMINATIM_URL } from '@/core/config/settings';
import { makeQueue } from '@/core/platform/makeQueue';
import type { MapPoint, Point } from '@/core/platform/types';
import { lookUp } from './lookUp';
import { path } from './path';
import { print } from './print';

type NearbyPlace = { name: string; address: string; location: MapPoint };

type OpenMapReply = { display_name?: string; address?: Record<string, string | undefined> };
type GeocodingReply = { results: { formatted_address: string }[] };
type NearbyReply = {
  results: {
    name: string;
    vicinity?: string;
    formatted_address?: string;
    geometry: { location: MapPoint };
  }[];
};

export const UNKNOWN_LOCATION = 'Unknown Location';

/**
 * The address of a point. The open map service is free, but allows only one request per second. Pass
 * `isNeeded` when the point may change meanwhile: a lookup that is no longer needed then gives its turn away.
 */
export async function getAddressFromCoordinates(
  latitude: number,
  longitude: number,
  useOpenMap = false,
  isNeeded = () => true,
): Promise<string> {
  try {
    const ask = useOpenMap || DEV ? askOpenMap : askGoogle;
    return (await ask(latitude, longitude, isNeeded)) || UNKNOWN_LOCATION;
  } catch {
    return UNKNOWN_LOCATION;
  }
}

/** The address of a place, looked up again if that has failed before or is still under way. */
export async function completeAddress({ address, latitude, longitude }: Point & { address: string }) {
  if (address && address !== UNKNOWN_LOCATION) return address;
  return getAddressFromCoordinates(latitude, longitude, true);
}

async function askGoogle(latitude: number, longitude: number): Promise<string | undefined> {
  const query = path`latlng=${latitude},${longitude}&key=${GOOGLE_API_KEY}`;
  const { results } = await lookUp<GeocodingReply>(`${GOOGLE_MAPS_URL}/maps/api/geocode/json?${query}`);
  return results[0]?.formatted_address;
}

async function askOpenMap(
  latitude: number,
  longitude: number,
  isNeeded: () => boolean,
): Promise<string | undefined> {
  if (!(await takeOpenMapTurn(isNeeded))) return undefined;
  const query = path`format=json&lat=${latitude}&lon=${longitude}&addressdetails=1&accept-language=en`;
  const headers = { 'User-Agent': 'ZavitoApp/1.0' };
  const { display_name, address = {} } = await lookUp<OpenMapReply>(
    `${NOMINATIM_URL}/reverse?${query}`,
    headers,
  );
  return display_name || joinAddress(address);
}

function joinAddress(address: Record<string, string | undefined>): string {
  const parts = [
    address.house_number,
    address.road,
    address.neighbourhood || address.suburb,
    address.city || address.town || address.village,
    address.state,
    address.postcode,
    address.country,
  ];
  return parts.filter(Boolean).join(', ');
}

const OPEN_MAP_SPACING_MS = 1000;
let lastSentAt = Number.NEGATIVE_INFINITY;
const inTurn = makeQueue();

/** Spaces requests one second apart, also when several are made at once. Gives false when the turn was not taken. */
function takeOpenMapTurn(isNeeded: () => boolean): Promise<boolean> {
  return inTurn(async () => {
    const wait = lastSentAt + OPEN_MAP_SPACING_MS - performance.now();
    if (wait > 0 && isNeeded()) await new Promise((resolve) => setTimeout(resolve, wait));
    if (!isNeeded()) return false;
    lastSentAt = performance.now();
    return true;
  });
}

export async function getNearbySuggestions(
  { lat, lng }: MapPoint,
  radiusMetres = 2000,
  count = 5,
): Promise<NearbyPlace[]> {
  try {
    const query = path`location=${lat},${lng}&radius=${radiusMetres}&key=${GOOGLE_API_KEY}`;
    const { results } = await lookUp<NearbyReply>(
      `${GOOGLE_MAPS_URL}/maps/api/place/nearbysearch/json?${query}`,
    );
    return results.slice(0, count).map(({ name, vicinity, formatted_address, geometry }) => ({
      name,
      address: vicinity || formatted_address || '',
      location: { lat: geometry.location.lat, lng: geometry.location.lng },
    }));
  } catch (error) {
    print('Error fetching nearby suggestions:', error);
    return [];
  }
}
