/*
 * Draws the map of a parcel under way from its tracking record. The record's coordinates become
 * points, the two fixed ones also ask for the route between them, and a marker is drawn only for a
 * point that is known.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import destination from '@/assets/visuals/destination.png';
import expressBoxMap from '@/assets/visuals/expressBoxMap.png';
import riderPin from '@/assets/visuals/riderPin.png';
import { colors, normalizeHeight } from '@/core/config/theme';
import { MapLine, MapMarker, MapView } from '@/core/platform/MapView';
import type { Point } from '@/core/platform/types';
import { getInitialRegion } from '@/core/utils/initialRegion';
import { toPoint } from '@/core/utils/points';
import { routeQuery } from '@/features/tracking/routeApi';
import type { ParcelTracking } from '../../types';

const PIN: [number, number] = [40, 40];

/** The surroundings of the drop point, with the way from the sender. Empty when that point is not known. */
export function ParcelMap({ parcel }: { parcel: ParcelTracking }) {
  const sender = toPoint({ lat: parcel.senderLat, lng: parcel.senderLng });
  const recipient = toPoint({ lat: parcel.recipientLat, lng: parcel.recipientLng });
  const courier = useLastKnown(toPoint({ lat: parcel.riderLat, lng: parcel.riderLng }));
  // The initialiser runs once, on mount, so later tracking records do not compute a new region.
  const [region] = useState(() => getInitialRegion(recipient ? [recipient] : []));
  // Until the route has arrived it counts as an empty list, and no line is drawn.
  const { data: route = [] } = useQuery(routeQuery(sender, recipient));

  return (
    <View style={styles.box}>
      {recipient && (
        <MapView region={region}>
          {route.length > 0 && <MapLine points={route} color={colors.primary} width={4} />}
          <MapMarker
            at={recipient}
            image={destination}
            size={[200, 200]}
            anchor={[0.5, 0.5]}
            testID="recipient"
          />
          {sender && <MapMarker at={sender} image={expressBoxMap} size={PIN} testID="sender" />}
          {courier && <MapMarker at={courier} image={riderPin} size={PIN} isInFront testID="courier" />}
        </MapView>
      )}
    </View>
  );
}

/** A record without a position leaves the courier where the one before has shown them. */
function useLastKnown(point: Point | undefined): Point | undefined {
  // Starts with the position of the first record, which may be undefined.
  const [known, setKnown] = useState(point);
  // Setting state while rendering makes React render again at once. Comparing the coordinates
  // instead of the objects ends this after one extra pass, even if each render brings a new point
  // object.
  if (point && (point.latitude !== known?.latitude || point.longitude !== known.longitude)) setKnown(point);
  // A fresh position wins at once; the remembered one only fills a gap.
  return point ?? known;
}

const styles = StyleSheet.create({ box: { height: normalizeHeight(360), backgroundColor: colors.card } });
