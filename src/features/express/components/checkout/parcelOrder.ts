import type { ParcelAddressDetails, ParcelDraft } from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import { UNKNOWN_LOCATION } from '@/core/utils/geocoding';
import type { Priced } from '../../parcelCheckoutApi';
import type { ParcelOrderPayload } from '../../types';
import { tripOf } from '../parcelPoints';

/** What the price is asked for. A late address or another payment method does not change it. */
export function toPriced(draft: ParcelDraft, user: Pick<User, 'id' | 'cityId'>): Priced {
  return {
    userId: user.id,
    cityId: user.cityId,
    weight: null,
    declaredValue: null,
    expressDelivery: false,
    voucherCodeId: null,
    riderTip: draft.riderTip,
    isRedeemedPoint: draft.usePoints,
    vehicleTypeId: draft.vehicle,
    trip: tripOf(draft),
  };
}

type Order = Omit<ParcelOrderPayload, 'paymentTypeId' | 'paymentTypeName' | 'paymentKey'>;

/** What is sent once the payment is known. */
export function toParcelOrder(draft: ParcelDraft, user: Pick<User, 'id' | 'cityId'>): Order {
  const { senderAddressDetails: sender, receiverAddressDetails: receiver } = draft;
  return {
    cityId: user.cityId,
    userId: user.id,
    senderName: sender.name.trim(),
    senderPhone: sender.contactNumber.trim(),
    senderLat: sender.lat ?? 0,
    senderLng: sender.lng ?? 0,
    recipientName: receiver.name.trim(),
    recipientPhone: receiver.contactNumber.trim(),
    recipientLat: receiver.lat ?? 0,
    recipientLng: receiver.lng ?? 0,
    expressDelivery: false,
    deliveryType: 'on_demand',
    itemDescription: '',
    deliveryInstructions: receiver.instructions.trim(),
    isRedeemedPoint: draft.usePoints,
    riderTip: draft.riderTip,
    voucherCodeId: null,
    senderAddress: sender.address || UNKNOWN_LOCATION,
    recipientAddress: receiver.address || UNKNOWN_LOCATION,
    vehicleTypeId: draft.vehicle,
  };
}

/** Two requests with the same subject are the same parcel, whatever its price and payment. */
export function subjectOf({ senderAddressDetails: sender, receiverAddressDetails: receiver }: ParcelDraft) {
  const name = receiver.name.trim();
  return { id: [...pointOf(sender), ...pointOf(receiver), name], words: `your parcel to ${name}` };
}

const pointOf = ({ lat = 0, lng = 0 }: ParcelAddressDetails) => [lat, lng];
