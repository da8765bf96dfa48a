/*
 * Shapes stored parcels into the replies of the app: a short one for lists, the full one for the
 * details, and one for following the courier. The courier's name and picture are looked up at each
 * reply, since the parcel keeps only the id.
 */
import type { ParcelDetailsResponse, ParcelTracking } from '@/features/express/types';
import type { ParcelOrderSummary } from '@/features/orders/types';
import { riders } from '../riders';
import { positionOfCourier } from './courier';
import type { Parcel } from './parcels';

/** Until the courier sets out. */
export function canBeCancelled({ status }: Parcel): boolean {
  return status === 'pending' || status === 'pickup_assigned';
}

export function toSummary(parcel: Parcel): ParcelOrderSummary {
  const { id, orderId, trackingNumber, status, dateAdded, pin, isRated, riderId } = parcel;
  return { id, orderId, trackingNumber, status, dateAdded, pin, isRated, riderId };
}

/**
 * The log goes beside the parcel in the reply, not inside it. It is put back only for
 * canBeCancelled, which takes a whole parcel.
 */
export function toDetails({ timeLogs, ...parcel }: Parcel): ParcelDetailsResponse {
  const rider = courierOf(parcel.riderId);
  return {
    parcel: {
      ...parcel,
      orderStatus: parcel.status,
      showCancelButton: Number(canBeCancelled({ ...parcel, timeLogs })),
      riderName: rider?.name ?? '',
      riderProfile: rider?.profileImage ?? '',
    },
    timeLogs,
  };
}

export function toTracking(parcel: Parcel): ParcelTracking {
  const { id, orderId, senderLat, senderLng, recipientLat, recipientLng } = parcel;
  const { pendingChatReadCount, packageType, totalPrice } = parcel;
  const rider = courierOf(parcel.riderId);
  // Null while the parcel is pending or once it is cancelled; riderLat and riderLng are then
  // undefined.
  const position = positionOfCourier(parcel);
  return {
    id,
    orderId,
    riderName: rider?.name ?? '',
    riderProfile: rider?.profileImage ?? '',
    riderVehicle: rider?.vehicleNumber ?? '',
    riderPhone: rider?.phoneNumber ?? '',
    riderLat: position?.lat,
    riderLng: position?.lng,
    senderLat,
    senderLng,
    recipientLat,
    recipientLng,
    pendingChatReadCount,
    packageType,
    totalPrice,
  };
}

/**
 * A parcel without a courier gives undefined, which the replies turn into empty strings.
 */
const courierOf = (riderId: number | null) => (riderId ? riders.get(riderId) : undefined);
