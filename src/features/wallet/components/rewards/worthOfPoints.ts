import type { UserSettings } from '@/core/store/records';
import { roundToSen } from '@/core/utils/money';

/** Ringgit for 1000 points, always a whole number. */
export function pointsRate(settings: UserSettings | null): number {
  return Number.parseInt(settings?.settings.RM_PER_THOUSAND_POINTS ?? '', 10) || 0;
}

export function worthOfPoints(points: number, rate: number): number {
  return roundToSen((points / 1000) * rate);
}
