import type { ParcelAddressDetails, ParcelDraft } from '@/core/store/onDemandParcelSlice';

type Located = ParcelAddressDetails & { lat: number; lng: number };

/** The two ends of a parcel's way, as the distance is asked for. */
export type Trip = { userLat: number; userLng: number; restLat: number; restLng: number };

/** A point counts as soon as it is chosen; its address follows later. */
export function hasPoint(details: ParcelAddressDetails): details is Located {
  return Boolean(details.lat && details.lng);
}

/** The address as far as it is known. Empty while no point is chosen. */
export function shownAddress(details: ParcelAddressDetails): string {
  return details.address || (hasPoint(details) ? '...' : '');
}

/** Null until both points are chosen. */
export function tripOf({ senderAddressDetails, receiverAddressDetails }: ParcelDraft): Trip | null {
  if (!hasPoint(senderAddressDetails) || !hasPoint(receiverAddressDetails)) return null;
  return {
    userLat: senderAddressDetails.lat,
    userLng: senderAddressDetails.lng,
    restLat: receiverAddressDetails.lat,
    restLng: receiverAddressDetails.lng,
  };
}
