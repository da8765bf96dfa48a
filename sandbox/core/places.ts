/**
 * Keeps a fixed list of places and measures straight-line distances between points given in
 * degrees. Both the search for the nearest address and the rounded distance for the app rest on
 * the same kilometre calculation, so a change to it affects both.
 */
export type Point = { lat: number; lng: number };
type Place = Point & { id: string; name: string; address: string };

export const TOWN_CENTRE: Point = { lat: 3.139, lng: 101.6869 };

/** Places that the stand-ins for map services know. */
export const places: Place[] = [
  {
    id: 'dataran-merdeka',
    name: 'Dataran Merdeka',
    address: 'Jalan Raja, 50050 Kuala Lumpur',
    lat: 3.1478,
    lng: 101.6937,
  },
  {
    id: 'kl-sentral',
    name: 'KL Sentral',
    address: 'Jalan Stesen Sentral, 50470 Kuala Lumpur',
    lat: 3.1343,
    lng: 101.6872,
  },
  {
    id: 'muzium-negara',
    name: 'Muzium Negara',
    address: 'Jalan Damansara, 50566 Kuala Lumpur',
    lat: 3.1379,
    lng: 101.6871,
  },
  {
    id: 'perdana-gardens',
    name: 'Perdana Botanical Gardens',
    address: 'Jalan Kebun Bunga, 50480 Kuala Lumpur',
    lat: 3.1433,
    lng: 101.6846,
  },
  {
    id: 'bangsar-village',
    name: 'Bangsar Village',
    address: '1 Jalan Telawi, 59100 Kuala Lumpur',
    lat: 3.1305,
    lng: 101.6712,
  },
  {
    id: 'brickfields',
    name: 'Little India Brickfields',
    address: 'Jalan Tun Sambanthan, 50470 Kuala Lumpur',
    lat: 3.1296,
    lng: 101.6863,
  },
  {
    id: 'mont-kiara',
    name: 'Mont Kiara',
    address: 'Jalan Kiara, 50480 Kuala Lumpur',
    lat: 3.1709,
    lng: 101.6516,
  },
  {
    id: 'petaling-jaya',
    name: 'Petaling Jaya',
    address: 'Jalan Yong Shook Lin, 46200 Petaling Jaya',
    lat: 3.1073,
    lng: 101.6067,
  },
  {
    id: 'kuching-waterfront',
    name: 'Kuching Waterfront',
    address: 'Jalan Main Bazaar, 93000 Kuching',
    lat: 1.5594,
    lng: 110.3446,
  },
  {
    id: 'miri-city-fan',
    name: 'Miri City Fan',
    address: 'Jalan Merdeka, 98000 Miri',
    lat: 4.3995,
    lng: 113.9914,
  },
  {
    id: 'bandar-seri-begawan',
    name: 'Bandar Seri Begawan',
    address: 'Jalan Sultan, BS8811 Bandar Seri Begawan, Brunei',
    lat: 4.8903,
    lng: 114.9401,
  },
];

/** The address of the nearest known place. */
export function addressAt(point: Point): string {
  // Sorting happens on a copy, because `sort` works in place and would reorder the exported list.
  // There is no distance limit: a point far from every place still gets the address of the closest
  // one.
  const [nearest] = [...places].sort((one, other) => distanceInKm(one, point) - distanceInKm(other, point));
  return nearest.address;
}

/** Between two points, as the app gets it. */
export function shownDistance(from: Point, to: Point): number {
  // `toFixed` returns text, so it is turned back into a number, which also drops trailing zeros:
  // 1.5 becomes "1.50" and then 1.5 again.
  return Number(distanceInKm(from, to).toFixed(2));
}

const EARTH_RADIUS_KM = 6371;

/** In a straight line. */
export function distanceInKm(from: Point, to: Point): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const half = (one: number, other: number) => Math.sin(radians(other - one) / 2) ** 2;
  // The haversine formula. The cosines shrink the east-west part, as meridians move closer
  // together away from the equator. From `TOWN_CENTRE` to KL Sentral, 0.0047 degrees of latitude
  // and 0.0003 of longitude give about 0.524 km, shown as 0.52.
  const arc =
    half(from.lat, to.lat) + Math.cos(radians(from.lat)) * Math.cos(radians(to.lat)) * half(from.lng, to.lng);
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.sqrt(arc));
}
