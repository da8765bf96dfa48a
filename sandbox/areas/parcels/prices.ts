/*
 * Works out what a parcel costs, from the vehicle, the distance, the tip and the points used.
 * Price requests and orders both go through it, so they follow the same rules and refusals.
 */
import { roundToSen } from '@/core/utils/money';
import { refuse } from '../../core/refusals';
import { payWithPoints } from '../rewards/points';
import { settingsOf } from '../settings';
import { vehicles } from './vehicles';

type Trip = {
  vehicleTypeId: number | null;
  /** Kilometres. */
  distance: number;
  riderTip?: number;
  isRedeemedPoint?: boolean;
};

export type ParcelPrice = ReturnType<typeof priceParcel>;

const NEAR_KM = 10;
const RM_PER_KM = 1;
const RM_PER_FAR_KM = 1.5;

/** The price of a parcel. Refuses trips that no courier makes. */
export function priceParcel(trip: Trip, userId: number) {
  const { distance, riderTip = 0, isRedeemedPoint } = trip;
  if (!trip.vehicleTypeId) refuse('Please choose a vehicle for your parcel.');
  const { basePrice, isEnabled } = vehicles.get(trip.vehicleTypeId, userId);
  if (!isEnabled) refuse('This vehicle is not available now. Please choose another one.');
  // Without this setting the range is 0, and every distance above 0 is refused.
  const range = settingsOf(userId).settings.maximumParcelDeliveryRangeInKM ?? 0;
  if (distance > range) refuse(`We deliver parcels up to ${range} KM.`);

  const distancePrice = roundToSen(Math.min(distance, NEAR_KM) * RM_PER_KM);
  // Only the part beyond 10 km costs the higher rate. A car for 14 km with a tip of 5 comes to 6 +
  // 10 + 4 * 1.5 + 5 = 27.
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
