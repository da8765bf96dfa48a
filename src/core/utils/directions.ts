import { GOOGLE_API_KEY, GOOGLE_MAPS_URL } from '@/core/config/settings';
import type { Point } from '@/core/platform/types';
import { path } from './path';

type DirectionsReply = { routes: { overview_polyline: { points: string } }[] };

/** The way from one point to another along the roads, or nothing where no road leads. */
export async function fetchRoute(from: Point, to: Point): Promise<Point[]> {
  const origin = `${from.latitude},${from.longitude}`;
  const destination = `${to.latitude},${to.longitude}`;
  const query = path`origin=${origin}&destination=${destination}&key=${GOOGLE_API_KEY}`;
  const reply = await fetch(`${GOOGLE_MAPS_URL}/maps/api/directions/json?${query}`);
  const { routes }: DirectionsReply = await reply.json();
  return routes.length > 0 ? decodeLine(routes[0].overview_polyline.points) : [];
}

/** A line in Google's short form: each latitude and longitude is the step from the one before. */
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

/** Five bits a letter, the lowest first. The very lowest bit is the sign. */
function decodeNumber(letters: string): number {
  const bits = [...letters].reduceRight((sum, letter) => sum * 32 + ((letter.charCodeAt(0) - 63) & 31), 0);
  return bits & 1 ? ~(bits >> 1) : bits >> 1;
}
