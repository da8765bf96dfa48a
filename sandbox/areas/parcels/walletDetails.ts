/*
 * Tells the wallet how to describe a parcel order, with its people, price parts and delivery.
 */
import { riders } from '../riders';
import { describeOrders } from '../wallet/orderDetails';
import { parcels } from './parcels';

describeOrders('parcel', (orderId, userId) => {
  // Searches by the order number, not the parcel's id, and only among this customer's parcels.
  const parcel = parcels.all(userId).find((one) => one.orderId === orderId);
  if (!parcel) return {};
  // changedAt can serve as the delivery time because 'delivered' is the last step.
  return {
    senderName: parcel.senderName,
    senderAddress: parcel.senderAddress,
    recipientName: parcel.recipientName,
    recipientAddress: parcel.recipientAddress,
    basePrice: parcel.basePrice,
    distancePrice: parcel.distancePrice,
    extraDistancePrice: parcel.extraDistancePrice,
    expressDeliveryPrice: parcel.expressDeliveryPrice,
    riderTip: parcel.riderTip,
    priceByRedeemedPoints: parcel.priceByRedeemedPoints,
    savedPrice: parcel.voucherDiscountPrice,
    totalPayable: parcel.totalPrice,
    deliveredAt: parcel.status === 'delivered' ? parcel.changedAt : undefined,
    deliveredBy: parcel.riderId ? riders.get(parcel.riderId).name : undefined,
  };
});
