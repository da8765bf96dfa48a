import { type ReactNode, useEffect, useImperativeHandle, useRef, useState } from 'react';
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
import type { MapLineProps, MapMarkerProps, MapViewProps, Point } from './types';

export function MapView(props: MapViewProps): ReactNode {
  const { ref, region, onReady, onMove, onSettled, showsUser, locked = false, rotates = false } = props;
  const map = useRef<NativeMapView>(null);
  const [initialRegion] = useState(region);
  const shownRegion = useRef(region);

  useEffect(() => {
    if (shownRegion.current === region) return;
    shownRegion.current = region;
    map.current?.animateToRegion(region, 0);
  }, [region]);

  useImperativeHandle(ref, () => ({
    moveTo: (target, ms) => map.current?.animateToRegion(target, ms),
    fitTo: (points, edgePadding) => {
      if (points.length > 0) map.current?.fitToCoordinates(points, { edgePadding, animated: true });
    },
  }));

  return (
    <NativeMapView
      ref={map}
      style={styles.map}
      initialRegion={initialRegion}
      onMapReady={onReady}
      onRegionChangeStart={onMove}
      onRegionChangeComplete={onSettled}
      showsUserLocation={showsUser}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      scrollEnabled={!locked}
      zoomEnabled={!locked}
      pitchEnabled={false}
      rotateEnabled={rotates}
    >
      {props.children}
    </NativeMapView>
  );
}

export function MapMarker(props: MapMarkerProps): ReactNode {
  const { at, image, size, anchor: [x, y] = [0.5, 1], glideMs, redraws = false, onPress, testID } = props;
  const [pictureLoaded, setPictureLoaded] = useState(image === undefined);
  const [[width, height], setDrawnSize] = useState(size ?? [0, 0]);

  const marker: Omit<NativeMarkerProps, 'coordinate'> = {
    anchor: { x, y },
    // The same for Apple's maps, which have no `anchor`.
    centerOffset: { x: (0.5 - x) * width, y: (0.5 - y) * height },
    // Android shows a snapshot of the children. Taken too early, it stays empty.
    tracksViewChanges: redraws || !pictureLoaded,
    zIndex: props.isInFront ? 1 : 0,
    onPress,
    testID,
    children: (
      <View onLayout={({ nativeEvent: { layout } }) => setDrawnSize([layout.width, layout.height])}>
        {image !== undefined && (
          <Image
            source={image}
            style={size && { width: size[0], height: size[1] }}
            resizeMode="contain"
            fadeDuration={0}
            onLoad={() => setPictureLoaded(true)}
          />
        )}
        {props.children}
      </View>
    ),
  };

  if (glideMs === undefined) return <Marker {...marker} coordinate={at} />;
  const Gliding = platformVariant === 'ios' ? GlidingOnIos : GlidingOnAndroid;
  return <Gliding marker={marker} at={at} glideMs={glideMs} />;
}

type GlidingProps = { marker: Omit<NativeMarkerProps, 'coordinate'>; at: Point; glideMs: number };

function GlidingOnAndroid({ marker, at, glideMs }: GlidingProps) {
  const ref = useRef<NativeMarker>(null);
  const [start] = useState(at);
  useEffect(() => ref.current?.animateMarkerToCoordinate(at, glideMs), [at, glideMs]);
  return <Marker {...marker} ref={ref} coordinate={start} />;
}

function GlidingOnIos({ marker, at, glideMs }: GlidingProps) {
  const [position] = useState(() => new AnimatedRegion({ ...at, latitudeDelta: 0, longitudeDelta: 0 }));
  useEffect(() => {
    // The types require `toValue`, but each part of the region has its own target.
    const timing = { duration: glideMs, useNativeDriver: false, toValue: 0 };
    position.timing({ ...timing, ...at, latitudeDelta: 0, longitudeDelta: 0 }).start();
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
