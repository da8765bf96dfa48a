import { GOOGLE_API_KEY, GOOGLE_MAPS_URL } from '@/core/config/settings';
import type { MapPoint } from '@/core/platform/types';
import { lookUp } from './lookUp';

export type PlacePrediction = {
  place_id: string;
  /** The whole place in one line. */
  description: string;
  structured_formatting: { main_text: string; secondary_text?: string };
};

/** Finds places in Malaysia by name or address. */
export async function searchPlaces(text: string): Promise<PlacePrediction[]> {
  const { predictions } = await ask<{ predictions?: PlacePrediction[] }>('autocomplete', [
    ['input', text],
    ['key', GOOGLE_API_KEY],
    ['components', 'country:my'],
    ['language', 'en'],
  ]);
  return predictions ?? [];
}

/** The position of a found place. */
export async function fetchPlaceLocation(placeId: string): Promise<MapPoint> {
  const { result } = await ask<{ result?: { geometry?: { location: MapPoint } } }>('details', [
    ['place_id', placeId],
    ['key', GOOGLE_API_KEY],
    ['fields', 'geometry,name,formatted_address'],
  ]);
  if (!result?.geometry) throw new Error('This place has no position');
  const { lat, lng } = result.geometry.location;
  return { lat, lng };
}

async function ask<Reply>(service: string, values: [name: string, value: string][]): Promise<Reply> {
  const query = values.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  return lookUp(`${GOOGLE_MAPS_URL}/maps/api/place/${service}/json?${query}`);
}
