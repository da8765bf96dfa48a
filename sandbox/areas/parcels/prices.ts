import { roundToSen } from '@/core/utils/money';
import { payWithPoints } from '../rewards/points';

type Trip = { vehicleTypeId: number; distance: number; riderTip?: number; isRedeemedPoint?: boolean };

export type ParcelPrice = ReturnType<typeof priceParcel>;

const BASE_PRICES: Record<number, number> = { 2: 6, 3: 12 };
const NEAR_KM = 10;
const RM_PER_KM = 1;
const RM_PER_FAR_KM = 1.5;

/** The price of a parcel. */
export function priceParcel(trip: Trip, userId: number) {
  const { vehicleTypeId, distance, riderTip = 0, isRedeemedPoint } = trip;
  const basePrice = BASE_PRICES[vehicleTypeId];
  const distancePrice = roundToSen(Math.min(distance, NEAR_KM) * RM_PER_KM);
  const extraDistancePrice = roundToSen(Math.max(0, distance - NEAR_KM) * RM_PER_FAR_KM);
  const charges = roundToSen(basePrice + distancePrice + extraDistancePrice + riderTip);
  const points = isRedeemedPoint
    ? payWithPoints(userId, charges)
    : { priceByRedeemedPoints: 0, pointsUsedByOrder: 0 };
  return {
    basePrice,
    distancePrice,
    extraDistancePrice,
    expressDeliveryPrice: 0,
    riderTip,
    voucherDiscountPrice: 0,
    ...points,
    totalPrice: roundToSen(charges - points.priceByRedeemedPoints),
  };
}
