import 'leaflet/dist/leaflet.css';
import { DivIcon, type Map as LeafletMap, Marker, Polyline } from 'leaflet';
import {
  createContext,
  type ReactNode,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Image, StyleSheet, View } from 'react-native';
import { colors, mapColors } from '@/core/config/theme';
import { createMap, fitTo, glide, moveTo, regionOf, showRegion, toLatLng } from './leafletMap';
import { watchPosition } from './location';
import type { Fix, MapLineProps, MapMarkerProps, MapViewProps, Region } from './types';

const MapContext = createContext<LeafletMap | null>(null);

export function MapView(props: MapViewProps): ReactNode {
  const { ref, region, onReady, onMove, onSettled, showsUser = false, locked = false, children } = props;
  const frame = useRef<HTMLDivElement>(null);
  const shownRegion = useRef(region);
  const [map, setMap] = useState<LeafletMap | null>(null);

  const make = useEffectEvent((node: HTMLElement) => {
    shownRegion.current = region;
    setMap(createMap(node, region));
  });
  const reportReady = useEffectEvent(() => onReady?.());
  const reportMove = useEffectEvent(() => onMove?.());
  const reportSettled = useEffectEvent((settled: Region) => onSettled?.(settled));

  // The map needs a frame with a size. In an opening sheet it gets one later.
  useEffect(() => {
    const node = frame.current;
    if (!node) return;
    const observer = new ResizeObserver(() => {
      if (node.clientHeight === 0) return;
      observer.disconnect();
      make(node);
    });
    observer.observe(node);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!map) return;
    const settle = () => {
      const settled = regionOf(map);
      const { latitude: lat, longitude: lng, latitudeDelta: span } = settled;
      Object.assign(map.getContainer().dataset, { lat, lng, span });
      reportSettled(settled);
    };
    // Resizing must not count as a move.
    const observer = new ResizeObserver(() => {
      map.off('moveend', settle).invalidateSize(false).on('moveend', settle);
    });
    observer.observe(map.getContainer());
    map.on('movestart', () => reportMove()).on('moveend', settle);
    reportReady();
    settle();
    return () => {
      observer.disconnect();
      // After a flick, the library moves the map on in the next frame.
      requestAnimationFrame(() => map.remove());
      setMap(null);
    };
  }, [map]);

  useEffect(() => {
    if (!map || shownRegion.current === region) return;
    shownRegion.current = region;
    showRegion(map, region);
  }, [map, region]);

  useEffect(() => {
    if (!map) return;
    const { boxZoom, doubleClickZoom, dragging, keyboard, scrollWheelZoom, touchZoom } = map;
    for (const handler of [boxZoom, doubleClickZoom, dragging, keyboard, scrollWheelZoom, touchZoom]) {
      if (locked) handler?.disable();
      else handler?.enable();
    }
    // The arrow keys move it.
    map.getContainer().tabIndex = locked ? -1 : 0;
  }, [map, locked]);

  useImperativeHandle(ref, () => ({
    moveTo: (target, ms) => map && moveTo(map, target, ms),
    fitTo: (points, padding) => map && fitTo(map, points, padding),
  }));

  return (
    <>
      <View
        // Swipes move the map, not the pages around it.
        onStartShouldSetResponder={() => !locked}
        onResponderTerminationRequest={() => false}
        style={styles.frame}
      >
        <div
          ref={frame}
          data-testid="map"
          role="application"
          aria-label="Map"
          style={{ flex: 1, isolation: 'isolate', background: mapColors.land }}
        />
      </View>
      {map && (
        <MapContext value={map}>
          {children}
          {showsUser && <UserDot />}
        </MapContext>
      )}
    </>
  );
}

export function MapMarker(props: MapMarkerProps): ReactNode {
  const { at, image, size, anchor: [x, y] = [0.5, 1], glideMs = 0, onPress, testID, children } = props;
  const { latitude, longitude } = at;
  const map = use(MapContext);
  const [marker, setMarker] = useState<Marker | null>(null);

  const make = useEffectEvent(
    () =>
      new Marker(toLatLng(at), {
        icon: new DivIcon({ className: '', iconSize: [0, 0] }),
        keyboard: false,
        // Otherwise markers further south cover it.
        zIndexOffset: props.isInFront ? 10_000 : 0,
      }),
  );
  const press = useEffectEvent(() => onPress?.());

  useEffect(() => {
    if (!map) return;
    const made = make().on('click', press).addTo(map);
    setMarker(made);
    return () => {
      made.remove();
    };
  }, [map]);

  useEffect(
    () => (map && marker ? glide(map, marker, { latitude, longitude }, glideMs) : undefined),
    [map, marker, latitude, longitude, glideMs],
  );

  const node = marker?.getElement();
  if (!node) return null;
  return createPortal(
    <div
      data-testid={testID}
      data-lat={latitude}
      data-lng={longitude}
      style={{
        position: 'absolute',
        width: 'max-content',
        transform: `translate(${-100 * x}%, ${-100 * y}%)`,
      }}
    >
      {image !== undefined && (
        <Image source={image} style={size && { width: size[0], height: size[1] }} resizeMode="contain" />
      )}
      {children}
    </div>,
    node,
  );
}

export function MapLine({ points, color, width }: MapLineProps): ReactNode {
  const map = use(MapContext);
  useEffect(() => {
    if (!map) return;
    const way = points.map(toLatLng);
    // A dark edge and a white one keep it apart from streets of any colour.
    const lines = [
      new Polyline(way, { color: colors.white, weight: width + 6, interactive: false }),
      new Polyline(way, { color: colors.primaryDark, weight: width + 2.5, interactive: false }),
      new Polyline(way, { color, weight: width, interactive: false }),
    ];
    for (const line of lines) line.addTo(map);
    lines[2].getElement()?.setAttribute('data-points', JSON.stringify(points));
    return () => {
      for (const line of lines) line.remove();
    };
  }, [map, points, color, width]);
  return null;
}

function UserDot() {
  const [fix, setFix] = useState<Fix | null>(null);
  useEffect(() => watchPosition({ highAccuracy: false, timeoutMs: 60_000 }, setFix, () => {}), []);
  return (
    fix && (
      <MapMarker at={fix} anchor={[0.5, 0.5]} testID="map-user">
        <View style={styles.user} />
      </MapMarker>
    )
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  user: {
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.info,
  },
});
