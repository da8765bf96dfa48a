import {
  Children,
  isValidElement,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Image, StyleSheet, View } from 'react-native';
import NativeMapView, {
  AnimatedRegion,
  Marker,
  MarkerAnimated,
  type MapMarker as NativeMarker,
  type MapMarkerProps as NativeMarkerProps,
  Polyline,
} from 'react-native-maps';
import { platformVariant } from '@/core/config/platformVariant';
import { IsInFront } from './IsInFront';
import { regionAround } from './regionAround';
import type { MapLineProps, MapMarkerProps, MapViewProps, Point, Region } from './types';

/** By then, the page that covers the map has faded in. */
const COVERED_AFTER_MS = 1000;
const FIT_MS = 500;

export function MapView(props: MapViewProps): ReactNode {
  const { ref, region, onReady, onMove, onSettled, showsUser, locked = false, rotates = false } = props;
  const map = useRef<NativeMapView>(null);
  const shownRegion = useRef(region);
  /** Where the map is, or is moving to. */
  const view = useRef(region);
  /** The app's last move, until the map rests. */
  const move = useRef<() => void>(null);
  const isReady = useRef(false);
  const isInFront = useContext(IsInFront);
  /** Null while there is no map. */
  const [initialRegion, setInitialRegion] = useState<Region | null>(region);
  const children = useLatestLast(props.children);

  function start(next: () => void) {
    move.current = next;
    next();
  }

  function moveTo(target: Region, ms: number) {
    view.current = target;
    start(() => map.current?.animateToRegion(target, ms));
  }

  const show = useEffectEvent(moveTo);
  useEffect(() => {
    if (shownRegion.current === region) return;
    shownRegion.current = region;
    show(region, 0);
  }, [region]);

  // Android builds another map whenever the page comes back, and keeps the old one. So a covered page has none.
  useEffect(() => {
    if (isInFront) {
      setInitialRegion((current) => current ?? view.current);
      return;
    }
    if (platformVariant === 'ios') return;
    const timer = setTimeout(() => {
      isReady.current = false;
      setInitialRegion(null);
    }, COVERED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isInFront]);

  useImperativeHandle(ref, () => ({
    moveTo,
    fitTo(points, edgePadding) {
      if (points.length === 1) moveTo(regionAround(points[0]), FIT_MS);
      if (points.length < 2) return;
      start(() => map.current?.fitToCoordinates(points, { edgePadding, animated: true }));
    },
  }));

  if (!initialRegion) return null;

  function handleReady() {
    isReady.current = true;
    // Before, Android's map does not move.
    move.current?.();
    onReady?.();
  }

  function handleSettled(settled: Region) {
    // A busy app hears where the map begins before it hears that the map is ready.
    if (isReady.current) {
      view.current = settled;
      move.current = null;
    }
    onSettled?.(settled);
  }

  return (
    <NativeMapView
      ref={map}
      style={styles.map}
      initialRegion={initialRegion}
      onMapReady={handleReady}
      onRegionChangeStart={onMove}
      onRegionChangeComplete={handleSettled}
      showsUserLocation={showsUser}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      scrollEnabled={!locked}
      zoomEnabled={!locked}
      pitchEnabled={false}
      rotateEnabled={rotates}
      userInterfaceStyle="light"
    >
      {children}
    </NativeMapView>
  );
}

/**
 * Android's map loses a child when another one is inserted before it: once its screen comes back, the child is gone.
 * So what appears later goes to the end. What covers what does not depend on the order.
 */
function useLatestLast(children: ReactNode): ReactNode {
  const [order, setOrder] = useState<(string | null)[]>([]);
  const present = Children.toArray(children).filter(isValidElement);
  const sorted = [
    ...order.flatMap((key) => present.filter((child) => child.key === key)),
    ...present.filter((child) => !order.includes(child.key)),
  ];
  const newOrder = sorted.map(({ key }) => key);
  if (newOrder.join() !== order.join()) setOrder(newOrder);
  return sorted;
}

export function MapMarker(props: MapMarkerProps): ReactNode {
  const { at, image, size, anchor: [x, y] = [0.5, 1], glideMs, look, onPress, testID } = props;
  const ref = useRef<NativeMarker>(null);
  const [[width, height], setDrawnSize] = useState(size ?? [0, 0]);

  // Android's map shows a picture of the children, taken when they appear.
  useEffect(() => {
    if (look !== undefined) ref.current?.redraw();
  }, [look]);

  const marker: Omit<NativeMarkerProps, 'coordinate'> = {
    anchor: { x, y },
    // The same for Apple's maps, which have no `anchor`.
    centerOffset: { x: (0.5 - x) * width, y: (0.5 - y) * height },
    zIndex: props.isInFront ? 1 : 0,
    onPress,
    testID,
    children: (
      <View
        // Apple's maps measure a marker by its first view. Android's load a picture only if it is that view.
        collapsable={platformVariant !== 'ios'}
        onLayout={({ nativeEvent: { layout } }) => setDrawnSize([layout.width, layout.height])}
      >
        {image !== undefined && (
          <Image
            source={image}
            style={size && { width: size[0], height: size[1] }}
            resizeMode="contain"
            fadeDuration={0}
            onLoad={() => ref.current?.redraw()}
          />
        )}
        {props.children}
      </View>
    ),
  };

  if (glideMs === undefined) return <Marker {...marker} ref={ref} coordinate={at} />;
  if (platformVariant === 'ios') return <GlidingOnIos marker={marker} at={at} glideMs={glideMs} />;
  return <GlidingOnAndroid marker={marker} ref={ref} at={at} glideMs={glideMs} />;
}

type GlidingProps = { marker: Omit<NativeMarkerProps, 'coordinate'>; at: Point; glideMs: number };
type GlidingOnAndroidProps = GlidingProps & { ref: RefObject<NativeMarker | null> };

function GlidingOnAndroid({ marker, ref, at, glideMs }: GlidingOnAndroidProps) {
  /** Where the last glide ended. The map puts the marker there when its screen comes back. */
  const [rest, setRest] = useState(at);
  useEffect(() => {
    if (at === rest) return;
    // A marker that glides before it is on the map closes the app. Timers run after the phone has drawn.
    let timer = setTimeout(() => {
      ref.current?.animateMarkerToCoordinate(at, glideMs);
      timer = setTimeout(() => setRest(at), glideMs);
    });
    return () => clearTimeout(timer);
  }, [ref, at, rest, glideMs]);
  return <Marker {...marker} ref={ref} coordinate={rest} />;
}

function GlidingOnIos({ marker, at, glideMs }: GlidingProps) {
  const [position] = useState(() => new AnimatedRegion({ ...at, latitudeDelta: 0, longitudeDelta: 0 }));
  useEffect(() => {
    // Only the parts named here move. The types ask for all of them, and for one target.
    const glide = { duration: glideMs, useNativeDriver: false, ...at };
    position.timing(glide as Parameters<AnimatedRegion['timing']>[0]).start();
  }, [position, at, glideMs]);
  // The animated component accepts the region as coordinate, but its types do not.
  return <MarkerAnimated {...marker} coordinate={position as unknown as Point} />;
}

export function MapLine({ points, color, width }: MapLineProps): ReactNode {
  return <Polyline coordinates={points} strokeColor={color} strokeWidth={width} />;
}

const styles = StyleSheet.create({
  map: { flex: 1 },
});
