import type { PositionError } from './types';

/** Phones and browsers word these differently, but callers look for "permission denied". */
const MESSAGES: Record<PositionError['code'], string> = {
  1: 'Location permission denied',
  2: 'Location unavailable',
  3: 'Location request timed out',
};

export function positionError(code: PositionError['code']): PositionError {
  return { code, message: MESSAGES[code] };
}
