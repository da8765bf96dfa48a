/*
 * Answers the map requests from the program's own places and roads, in the shape the callers
 * expect from the outside services. Coordinates arrive as text and become points first. Routes are
 * sent as an encoded polyline, built from the way between two points.
 */
import { addRoutes } from '../core/calls';
import { addressAt, distanceInKm, type Point, places } from '../core/places';
import { wayBetween } from '../core/roads';

type Query<Names extends string> = { Querystring: Record<Names, string> };

/** Stand-ins for the outside services that know countries, addresses, places and routes. */
addRoutes((app) => {
  app.get('/json', () => ({ country: 'MY' }));

  app.get<Query<'lat' | 'lon'>>('/reverse', ({ query }) => ({
    display_name: addressAt({ lat: Number(query.lat), lng: Number(query.lon) }),
  }));

  app.get<Query<'latlng'>>('/maps/api/geocode/json', ({ query }) => ({
    results: [{ formatted_address: addressAt(toPoint(query.latlng)) }],
  }));

  app.get<Query<'location' | 'radius'>>('/maps/api/place/nearbysearch/json', ({ query }) => {
    const centre = toPoint(query.location);
    // The distance is in kilometres and the radius in metres, hence the factor. A place exactly on
    // the radius is included.
    const near = places.filter((place) => distanceInKm(place, centre) * 1000 <= Number(query.radius));
    return {
      results: near.map(({ name, address, lat, lng }) => ({ name, vicinity: address, ...at({ lat, lng }) })),
    };
  });

  app.get<Query<'input'>>('/maps/api/place/autocomplete/json', ({ query }) => {
    const input = query.input.trim().toLowerCase();
    // Name and address are searched as one text, so input may run from one into the other. Empty
    // input matches every place.
    const found = places.filter(({ name, address }) => `${name} ${address}`.toLowerCase().includes(input));
    return {
      predictions: found.map(({ id, name, address }) => ({
        place_id: id,
        description: `${name}, ${address}`,
        structured_formatting: { main_text: name, secondary_text: address },
      })),
    };
  });

  app.get<Query<'place_id'>>('/maps/api/place/details/json', ({ query }) => {
    const place = places.find(({ id }) => id === query.place_id);
    // An unknown id gives an object without `result` instead of an error.
    return place ? { result: at({ lat: place.lat, lng: place.lng }) } : {};
  });

  app.get<Query<'origin' | 'destination'>>('/maps/api/directions/json', ({ query }) => ({
    routes: [
      {
        overview_polyline: {
          points: encodeLine(wayBetween(toPoint(query.origin), toPoint(query.destination))),
        },
      },
    ],
  }));
});

function toPoint(text: string): Point {
  const [lat, lng] = text.split(',').map(Number);
  return { lat, lng };
}

function at(location: Point) {
  return { geometry: { location } };
}

/** Google's encoded polyline: differences between the points, in groups of five bits, lowest first. */
function encodeLine(points: Point[]): string {
  // The first point is measured from 0, 0 and so carries its full position; later ones hold only
  // the step from the point before.
  let last = [0, 0];
  return points
    .map(({ lat, lng }) => {
      // Rounding comes before subtracting, so rounding errors do not add up along the line.
      const now = [lat, lng].map((degrees) => Math.round(degrees * 1e5));
      const text = now.map((value, index) => encodeNumber(value - last[index])).join('');
      last = now;
      return text;
    })
    .join('');
}

function encodeNumber(value: number): string {
  // Moves the sign into the lowest bit so that small steps stay short either way: 1 becomes 2 and
  // -1 becomes 1.
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let text = '';
  while (rest >= 0x20) {
    // The bit 0x20 says that another group follows, and 63 shifts the value into printable
    // characters. A value of 100 becomes 200 above, which gives 40 + 63, "g", then 6 + 63, "E".
    text += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
    rest >>= 5;
  }
  return text + String.fromCharCode(rest + 63);
}
