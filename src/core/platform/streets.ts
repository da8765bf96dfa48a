/**
 * The browser build draws an invented town instead of real maps: a street every so many degrees. The
 * sandbox's riders follow the streets.
 */
export const STREET_DEGREES = 0.0025;

/** The street nearest to a latitude or longitude. */
export function nearestStreet(degrees: number): number {
  return Math.round(degrees / STREET_DEGREES) * STREET_DEGREES;
}
