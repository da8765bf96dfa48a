import type { Point } from '@/core/platform/types';
import type { RuvoTandleWarehouse } from '../types';

/** Null for a collection point that is not on the map. */
export function pointOf({ lat, lng }: Pick<RuvoTandleWarehouse, 'lat' | 'lng'>): Point | null {
  const [latitude, longitude] = [lat, lng].map((degrees) => Number.parseFloat(degrees ?? ''));
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : null;
}
