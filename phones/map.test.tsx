import { createElement, type ReactNode } from 'react';
import { act, create } from 'react-test-renderer';
import type { MapMarkerProps } from '@/core/platform/types';

jest.mock('@/core/config/platformVariant', () => ({ platformVariant: 'android', systemVersion: 34 }));

const mockCommand = jest.fn();
jest.mock('react-native-maps', () => {
  const { Component, createElement } = jest.requireActual('react');
  class Marker extends Component {
    animateMarkerToCoordinate = (at: object, ms: number) => mockCommand('glide', at, ms);
    redraw = () => mockCommand('redraw');
    render = () => createElement('Marker', this.props);
  }
  return { __esModule: true, default: 'Map', Marker, Polyline: 'Line' };
});

const { MapLine, MapMarker, MapView } = jest.requireActual('@/core/platform/MapView');

const region = { latitude: 3.1, longitude: 101.6, latitudeDelta: 0.01, longitudeDelta: 0.01 };
const shop = { latitude: 3.1, longitude: 101.6 };
const home = { latitude: 3.2, longitude: 101.7 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

type Drawn = { type: string; props: { coordinate?: object }; children: Drawn[] };

function openMap(...first: ReactNode[]) {
  const withChildren = (children: ReactNode[]) => createElement(MapView, { region }, ...children);
  let map = {} as ReturnType<typeof create>;
  act(() => {
    map = create(withChildren(first));
  });
  return {
    draw: (...next: ReactNode[]) => act(() => map.update(withChildren(next))),
    drawn: () => (map.toJSON() as unknown as Drawn).children,
  };
}

test("what appears later comes last, or Android's map would forget the marker in its place", () => {
  const pins = [<MapMarker key="shop" at={shop} />, <MapMarker key="home" at={home} />];
  const line = <MapLine points={[shop, home]} color="red" width={4} />;
  const { draw, drawn } = openMap(null, pins);
  const types = () => drawn().map(({ type }) => type);
  draw(line, pins);
  expect(types()).toEqual(['Marker', 'Marker', 'Line']);
  draw(null, pins.slice(1));
  draw(line, pins);
  expect(types()).toEqual(['Marker', 'Line', 'Marker']);
});

test('the rider glides only when already on the map, and stays where the glide has ended', () => {
  const rider = (props: Partial<MapMarkerProps>) => <MapMarker at={shop} glideMs={900} {...props} />;
  const { draw, drawn } = openMap(rider({}));
  const place = () => drawn()[0].props.coordinate;
  expect(mockCommand).not.toHaveBeenCalled();
  draw(rider({ at: home }));
  // The phone may not have drawn the marker yet.
  expect(mockCommand).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(1));
  expect(mockCommand.mock.calls).toEqual([['glide', home, 900]]);
  expect(place()).toEqual(shop);
  act(() => jest.advanceTimersByTime(900));
  expect(place()).toEqual(home);
  draw(rider({ at: home, look: 'with photo' }));
  expect(mockCommand.mock.calls.slice(1)).toEqual([['redraw']]);
});
