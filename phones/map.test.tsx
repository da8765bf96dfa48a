import { createElement, createRef, type ReactNode } from 'react';
import { act, create } from 'react-test-renderer';
import { IsInFront } from '@/core/platform/IsInFront';
import type { MapHandle, MapMarkerProps, MapViewProps, Point } from '@/core/platform/types';
import { riderLocationEmitter } from '@/core/utils/emitters';
import { RiderOnMap, useRiderPosition } from '@/features/tracking/components/RiderOnMap';

jest.mock('@/core/config/platformVariant', () => ({ platformVariant: 'android', systemVersion: 34 }));

const mockCommand = jest.fn();
jest.mock('react-native-maps', () => {
  const { Component, createElement } = jest.requireActual('react');
  class NativeMap extends Component {
    animateToRegion = (region: object, ms: number) => mockCommand('move', region, ms);
    fitToCoordinates = (points: object) => mockCommand('fit', points);
    render = () => createElement('Map', this.props);
  }
  class Marker extends Component {
    animateMarkerToCoordinate = (at: object, ms: number) => mockCommand('glide', at, ms);
    redraw = () => mockCommand('redraw');
    render = () => createElement('Marker', this.props);
  }
  return { __esModule: true, default: NativeMap, Marker, Polyline: 'Line' };
});

const { MapLine, MapMarker, MapView } = jest.requireActual('@/core/platform/MapView');

const region = { latitude: 3.1, longitude: 101.6, latitudeDelta: 0.01, longitudeDelta: 0.01 };
const shop = { latitude: 3.1, longitude: 101.6 };
const home = { latitude: 3.2, longitude: 101.7 };

beforeEach(() => {
  jest.useFakeTimers();
  mockCommand.mockClear();
});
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

test('a covered page has no map, and gets it back as it was left or has been asked for since', () => {
  const map = createRef<MapHandle>();
  const page = (isInFront: boolean, props: Partial<MapViewProps> = {}) =>
    createElement(IsInFront, { value: isInFront }, createElement(MapView, { ref: map, region, ...props }));
  let app = {} as ReturnType<typeof create>;
  act(() => {
    app = create(page(true));
  });
  const native = () =>
    (app.toJSON() as unknown as { props: Record<string, (value?: object) => void> } | null)?.props;
  const draw = (next: ReactNode) => act(() => app.update(next as ReturnType<typeof page>));
  function cover(props?: Partial<MapViewProps>) {
    draw(page(false, props));
    act(() => jest.advanceTimersByTime(999));
    expect(native()).toBeDefined();
    act(() => jest.advanceTimersByTime(1));
    expect(native()).toBeUndefined();
  }

  const dragged = { ...region, latitude: 3.2 };
  native()?.onMapReady();
  native()?.onRegionChangeComplete(dragged);
  cover();
  draw(page(true));
  expect(native()?.initialRegion).toBe(dragged);

  cover();
  const newer = { ...region, latitude: 3.3 };
  draw(page(false, { region: newer }));
  draw(page(true, { region: newer }));
  expect(native()?.initialRegion).toBe(newer);

  cover({ region: newer });
  map.current?.fitTo([shop, home], { top: 0, right: 0, bottom: 0, left: 0 });
  draw(page(true, { region: newer }));
  expect(mockCommand).not.toHaveBeenCalledWith('fit', expect.anything());
  native()?.onRegionChangeComplete(newer);
  native()?.onMapReady();
  expect(mockCommand).toHaveBeenLastCalledWith('fit', [shop, home]);
});

function Rider({ hasMap }: { hasMap: boolean }) {
  const position = useRiderPosition(7, shop);
  return hasMap && <RiderOnMap position={position} />;
}

test('the rider is where the last message has said, even if there was no map then', () => {
  let app = {} as ReturnType<typeof create>;
  act(() => {
    app = create(<Rider hasMap={false} />);
  });
  const say = (orderId: number, { latitude: lat, longitude: lng }: Point) =>
    riderLocationEmitter.emit('riderLocationUpdate', { orderId, lat, lng });
  say(7, home);
  say(8, region);
  act(() => app.update(<Rider hasMap />));
  expect(app.toJSON()).toMatchObject({ props: { at: home } });
});
