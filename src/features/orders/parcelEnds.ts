/** Statuses in which no courier is on the way with a parcel any more. Only "delivered" and "cancelled" are final. */
export const parcelEnds = ['delivered', 'cancelled', 'failed_delivery', 'returned'];
