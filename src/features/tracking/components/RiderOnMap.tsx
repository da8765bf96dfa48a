import { useEffect, useState } from 'react';
import { platformVariant } from '@/core/config/platformVariant';
import { MapMarker } from '@/core/platform/MapView';
import { Shared, useShared } from '@/core/platform/Shared';
import type { Point } from '@/core/platform/types';
import { riderLocationEmitter } from '@/core/utils/emitters';
import { RiderMarker } from './riderMarker/RiderMarker';
import { RiderMarkerAndroidSvg } from './riderMarker/RiderMarkerAndroidSvg';

const Marker = platformVariant === 'ios' ? RiderMarker : RiderMarkerAndroidSvg;

/**
 * The rider's last position, from the order's record or a later message. The marker can't keep it, as it goes with the
 * map while another page is in front. It is shared, so that only the marker is drawn again.
 */
export function useRiderPosition(orderId: number, recorded?: Point): Shared<Point | undefined> {
  const [position] = useState(() => new Shared(recorded));
  const { latitude, longitude } = recorded ?? {};

  useEffect(() => {
    if (latitude && longitude) position.set({ latitude, longitude });
  }, [position, latitude, longitude]);

  useEffect(
    () =>
      riderLocationEmitter.on('riderLocationUpdate', (event) => {
        if (event.orderId === orderId) position.set({ latitude: event.lat, longitude: event.lng });
      }),
    [position, orderId],
  );

  return position;
}

type Props = { position: Shared<Point | undefined>; profileImage?: string | null };

export function RiderOnMap({ position, profileImage }: Props) {
  const at = useShared(position);
  const [loadedImage, setLoadedImage] = useState<string>();
  if (!at) return null;

  const image = profileImage ?? '';
  return (
    <MapMarker at={at} anchor={[0.5, 1]} glideMs={900} look={loadedImage} isInFront testID="rider">
      <Marker profileImage={image} onImageLoaded={() => setLoadedImage(image)} />
    </MapMarker>
  );
}
