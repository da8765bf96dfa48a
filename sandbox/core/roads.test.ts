/*
 * Checks routes against the town plan they are built on. Each target is an offset in plan units
 * from the town's spot, and each point of the resulting route is converted back to plan units to
 * see which street it lies on.
 */
import { isRiver, nearestStreet, placeOf, rankOf, spotAt, street } from '@/core/platform/town/plan';
import { wayBetween } from './roads';

/**
 * Includes negative coordinates, to cover the south and west.
 */
const towns = {
  'Kuala Lumpur': { lat: 3.139, lng: 101.6869 },
  Penang: { lat: 5.4141, lng: 100.3288 },
  'Bandar Seri Begawan': { lat: 4.9031, lng: 114.9398 },
  'south-west': { lat: -54.8, lng: -68.3 },
};

test.each(Object.entries(towns))(
  'routes in %s follow the streets and cross the river on avenues',
  (_, town) => {
    const [x, y] = spotAt(town);
    // From no distance at all, through short ways, to ones over 8 units, which must take avenues.
    for (const [across, up] of [
      [0, 0],
      [0.4, 3],
      [5, -1],
      [-60, 0.2],
      [30, 45],
      [-300, -200],
    ]) {
      const to = placeOf([x + across, y + up]);
      const way = wayBetween(town, to);
      expect(way[0]).toEqual(town);
      // The end has been converted to plan units and back, so it is compared by rounding, while
      // the start is returned unchanged.
      expect(way.at(-1)?.lat).toBeCloseTo(to.lat, 6);
      expect(way.at(-1)?.lng).toBeCloseTo(to.lng, 6);

      const [first, last] = [way[0], way[way.length - 1]].map((end) => nearestStreet(spotAt(end)[0]));
      for (const [column, row] of way.map(spotAt)) {
        const [nextColumn, nextRow] = [nearestStreet(column), nearestStreet(row)];
        const isOn = (number: number, place: number) => Math.abs(street(number) - place) < 1e-4;
        // From the door to the first street, and from the last one to the door.
        if (isOn(nextColumn, column) || [first, last].includes(nextColumn)) continue;
        // A point on no column street must be on a row street.
        expect(isOn(nextRow, row)).toBe(true);
        // The nearest column may lie on either side of the point, so both it and the one before
        // are tried as the left bank.
        const isOnBridge = [nextColumn - 1, nextColumn].some(
          (bank) => isRiver(bank) && street(bank) < column && column < street(bank + 1),
        );
        if (isOnBridge) expect(rankOf(nextRow)).toBeGreaterThan(0);
      }
    }
  },
);
