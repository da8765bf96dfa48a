import { useEffect, useEffectEvent, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { MapMarker } from '@/core/platform/MapView';
import type { Point } from '@/core/platform/types';
import { type RiderLocationEvent, riderLocationEmitter } from '@/core/utils/emitters';
import { RiderMarker } from './riderMarker/RiderMarker';
import { RiderMarkerAndroidSvg } from './riderMarker/RiderMarkerAndroidSvg';

const Marker = platformVariant === 'ios' ? RiderMarker : RiderMarkerAndroidSvg;

type Props = {
  orderId: number;
  /** The rider's position in the order's record. */
  position: Point;
  profileImage?: string | null;
};

/** The rider's marker. It listens to new positions itself, so that the rest of the map is not drawn again. */
export function RiderOnMap({ orderId, position, profileImage }: Props) {
  const [known, setKnown] = useState(position);
  const [at, setAt] = useState(position);
  const [loadedImage, setLoadedImage] = useState<string>();

  if (known.latitude !== position.latitude || known.longitude !== position.longitude) {
    setKnown(position);
    setAt(position);
  }

  const handleRiderLocationUpdate = useEffectEvent((event: RiderLocationEvent) => {
    if (event.orderId === orderId) setAt({ latitude: event.lat, longitude: event.lng });
  });
  useEffect(
    () => riderLocationEmitter.on('riderLocationUpdate', (event) => handleRiderLocationUpdate(event)),
    [],
  );

  const image = profileImage ?? '';
  return (
    <MapMarker at={at} anchor={[0.5, 1]} glideMs={900} look={loadedImage} isInFront testID="rider">
      <Marker profileImage={image} onImageLoaded={() => setLoadedImage(image)} />
    </MapMarker>
  );
}
