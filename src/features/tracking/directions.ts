import { GOOGLE_API_KEY, GOOGLE_MAPS_URL } from '@/core/config/settings';
import type { Point } from '@/core/platform/types';
import { path } from '@/core/utils/path';

type DirectionsReply = { routes: { overview_polyline: { points: string } }[] };

/** The route between two points along the roads. Empty when there is none. */
export async function fetchRoute(from: Point, to: Point): Promise<Point[]> {
  const origin = `${from.latitude},${from.longitude}`;
  const destination = `${to.latitude},${to.longitude}`;
  const query = path`origin=${origin}&destination=${destination}&key=${GOOGLE_API_KEY}`;
  const reply = await fetch(`${GOOGLE_MAPS_URL}/maps/api/directions/json?${query}`);
  const { routes }: DirectionsReply = await reply.json();
  return routes.length > 0 ? decodeLine(routes[0].overview_polyline.points) : [];
}

/**
 * Reads Google's encoded polylines, where each latitude and longitude is the difference to the one before.
 */
export function decodeLine(text: string): Point[] {
  const steps = (text.match(/[_-~]*[?-^]/g) ?? []).map(decodeNumber);
  const points: Point[] = [];
  let [latitude, longitude] = [0, 0];
  for (let index = 0; index + 1 < steps.length; index += 2) {
    latitude += steps[index];
    longitude += steps[index + 1];
    points.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return points;
}

/** Each letter holds five bits, lowest first. The very lowest bit is the sign. */
function decodeNumber(letters: string): number {
  const bits = [...letters].reduceRight((sum, letter) => sum * 32 + ((letter.charCodeAt(0) - 63) & 31), 0);
  return bits & 1 ? ~(bits >> 1) : bits >> 1;
}
