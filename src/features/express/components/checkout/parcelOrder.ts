import { translate } from '@/core/i18n/translate';
import type { ParcelDraft } from '@/core/store/onDemandParcelSlice';
import type { User } from '@/core/store/records';
import { completeAddress } from '@/core/utils/geocoding';
import type { Priced } from '../../parcelCheckoutApi';
import type { ParcelOrderPayload } from '../../types';
import { hasPoint, tripOf } from '../parcelPoints';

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

/** What is sent once the payment is known. Null until both points are chosen. */
export function toParcelOrder(draft: ParcelDraft, user: Pick<User, 'id' | 'cityId'>): Order | null {
  const { senderAddressDetails: sender, receiverAddressDetails: receiver } = draft;
  if (!hasPoint(sender) || !hasPoint(receiver)) return null;
  return {
    cityId: user.cityId,
    userId: user.id,
    senderName: sender.name.trim(),
    senderPhone: sender.contactNumber.trim(),
    senderLat: sender.lat,
    senderLng: sender.lng,
    recipientName: receiver.name.trim(),
    recipientPhone: receiver.contactNumber.trim(),
    recipientLat: receiver.lat,
    recipientLng: receiver.lng,
    expressDelivery: false,
    deliveryType: 'on_demand',
    itemDescription: '',
    deliveryInstructions: receiver.instructions.trim(),
    isRedeemedPoint: draft.usePoints,
    riderTip: draft.riderTip,
    voucherCodeId: null,
    senderAddress: sender.address,
    recipientAddress: receiver.address,
    vehicleTypeId: draft.vehicle,
  };
}

/** The courier needs the addresses as text. In the draft they may follow later than the points. */
export async function withAddresses(order: Order): Promise<Order> {
  const { senderLat, senderLng, recipientLat, recipientLng } = order;
  const [senderAddress, recipientAddress] = await Promise.all([
    completeAddress({ address: order.senderAddress, latitude: senderLat, longitude: senderLng }),
    completeAddress({ address: order.recipientAddress, latitude: recipientLat, longitude: recipientLng }),
  ]);
  return { ...order, senderAddress, recipientAddress };
}

/** Two requests with the same subject are the same parcel, whatever its price and payment. */
export function subjectOf(order: Order) {
  const { recipientName, senderLat, senderLng, recipientLat, recipientLng, ...others } = order;
  // The sender's address may be only that of the phone's position. The city is the customer's own.
  const { senderAddress, recipientAddress, cityId, ...details } = others;
  const receiver = [recipientName, recipientAddress].filter(Boolean).join(', ');
  return {
    id: recipientName,
    places: [
      { lat: senderLat, lng: senderLng },
      { lat: recipientLat, lng: recipientLng },
    ],
    words: translate('payments.words.parcelTo', { receiver }),
    details,
    address: recipientAddress,
  };
}
