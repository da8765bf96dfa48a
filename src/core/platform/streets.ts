/**
 * The browser build loads no map pictures. Its maps show a town that is made up: a street every so many degrees, along
 * which the sandbox's riders drive.
 */
export const STREET_DEGREES = 0.0025;

/** The street nearest to a latitude or longitude. */
export function nearestStreet(degrees: number): number {
  return Math.round(degrees / STREET_DEGREES) * STREET_DEGREES;
}
