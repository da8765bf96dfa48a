import { STEP_MS } from '../../core/otherSide';
import type { Point } from '../../core/places';
import { pointAlong, wayBetween } from '../../core/roads';
import { type Parcel, STEPS } from './parcels';

const ACCEPTED = STEPS.indexOf('pickup_assigned');
const PICKED_UP = STEPS.indexOf('picked_up');
const DELIVERED = STEPS.indexOf('delivered');

/** Couriers start some streets away from the sender. */
const START = 0.008;

/** Where the courier is: a bit farther with each look, but never farther than the status says. */
export function positionOfCourier(parcel: Parcel): Point | null {
  const step = STEPS.indexOf(parcel.status);
  if (step < ACCEPTED) return null;
  const sender = { lat: parcel.senderLat, lng: parcel.senderLng };
  const recipient = { lat: parcel.recipientLat, lng: parcel.recipientLng };
  const [from, to, first, last] =
    step < PICKED_UP
      ? [{ lat: sender.lat + START, lng: sender.lng + START }, sender, ACCEPTED, PICKED_UP]
      : [sender, recipient, PICKED_UP, DELIVERED];
  const elapsed = Date.now() - Date.parse(parcel.changedAt);
  const shareOfStep = elapsed / (elapsed + STEP_MS);
  return pointAlong(wayBetween(from, to), Math.min(1, (step - first + shareOfStep) / (last - first)));
}
