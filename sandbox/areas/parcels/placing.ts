/*
 * Turns an order into a stored and paid parcel. offerParcel wraps the order in two steps: price
 * checks it and names the amount, and make takes the payment, stores the parcel and starts the
 * other side. The same offer serves both sell and the bank orders. newParcel builds the record for
 * both steps and for the demo parcels.
 */
import type { ParcelOrderPayload } from '@/features/express/types';
import { awaitOtherSide } from '../../core/otherSide';
import { shownDistance } from '../../core/places';
import { newId } from '../../core/records';
import { refuse } from '../../core/refusals';
import { type Offer, sell } from '../cardPayments';
import { sellAtBank } from '../onlineBanking/temporaryOrders';
import { changePoints } from '../rewards/points';
import { payOrder } from '../wallet/payments';
import { aboutParcel, afterStep, type Parcel, parcels } from './parcels';
import { priceParcel } from './prices';
import { areCouriersBusy, vehicles } from './vehicles';

// Runs while the module loads, which works because offerParcel is a hoisted function declaration.
sellAtBank('parcel', offerParcel);

export const placeParcel = (payload: ParcelOrderPayload, userId: number) =>
  sell(userId, payload, 'parcel', offerParcel(payload, userId));

function offerParcel(payload: ParcelOrderPayload, userId: number): Offer<Parcel> {
  return {
    price() {
      const { senderName, senderPhone, recipientName, recipientPhone } = payload;
      if (!senderName || !recipientName) refuse('Please tell us who sends and who receives the parcel.');
      if (!isPhone(senderPhone) || !isPhone(recipientPhone)) refuse('Please check the phone numbers.');
      if (areCouriersBusy(userId)) refuse('All our delivery partners are busy. Please try again in a while.');
      // This parcel is built only for its total and then dropped; make() builds its own, with
      // another order number.
      return newParcel(payload, userId).totalPrice;
    },
    make() {
      // The id is needed before the parcel is stored, as the wallet and points history refer to
      // it.
      const parcel = { ...newParcel(payload, userId), id: newId() };
      // Payment comes before storing, so a payment that throws leaves no parcel behind.
      payOrder(parcel, parcel.totalPrice, aboutParcel(parcel));
      changePoints(userId, -parcel.pointsUsedByOrder, aboutParcel(parcel));
      parcels.add(parcel, parcel.id);
      awaitOtherSide(parcels, parcel);
      // Writes the first log entry, 'pending', with the time of the order itself, so that
      // changedAt and dateAdded agree.
      return parcels.change(parcel.id, afterStep(parcel, parcel.dateAdded));
    },
  };
}

/**
 * Takes numbers that start with +60 or +673 and have at least seven more digits: +60123456789
 * passes, a bare +60 does not.
 */
const isPhone = (text: string) => /^\+(60|673)\d{7,}$/.test(text);

type Ordered = Omit<
  ParcelOrderPayload,
  | 'cityId'
  | 'userId'
  | 'paymentTypeId'
  | 'paymentKey'
  | 'expressDelivery'
  | 'deliveryType'
  | 'itemDescription'
>;

/** A parcel that nobody has taken yet. */
export function newParcel(
  ordered: Ordered,
  userId: number,
  dateAdded = new Date().toISOString(),
): Omit<Parcel, 'id'> {
  const { vehicleTypeId, riderTip, isRedeemedPoint, voucherCodeId, ...people } = ordered;
  const sender = { lat: ordered.senderLat, lng: ordered.senderLng };
  const recipient = { lat: ordered.recipientLat, lng: ordered.recipientLng };
  // The distance is worked out from the two positions, not taken from the order.
  const trip = { vehicleTypeId, distance: shownDistance(sender, recipient), riderTip, isRedeemedPoint };
  // The tracking number and the pin come from this number: 10482 would give ZVP10482MY and the pin
  // 0482.
  const orderId = newId();
  // The userId is set after the spread of people, so the given customer wins over a userId in the
  // payload.
  return {
    ...priceParcel(trip, userId),
    ...people,
    userId,
    orderId,
    trackingNumber: `ZVP${orderId}MY`,
    status: 'pending',
    dateAdded,
    changedAt: dateAdded,
    pin: String(orderId).slice(-4),
    packageType: vehicles.get(vehicleTypeId ?? 0).sizeDetails.toLowerCase(),
    riderId: null,
    pendingChatReadCount: 0,
    timeLogs: [],
    deliveryProofUrl: '',
    isRated: 0,
    canRequestEinvoice: 0,
  };
}
