import { describeOrders } from '../wallet/orderDetails';
import { methodName } from '../wallet/payments';
import { bookings } from './bookings';

describeOrders('provider', (orderId, userId) => {
  const booking = bookings.get(orderId, userId);
  return {
    serviceName: booking.serviceName,
    serviceProfileUrl: booking.serviceImage,
    providerName: booking.providerName,
    address: booking.address,
    bookingTime: booking.bookingTime,
    orderPrice: booking.orderPrice,
    priceByRedeemedPoints: booking.priceByRedeemedPoints,
    totalPayable: booking.totalPayable,
    deliveredAt: booking.status === 'completed' ? booking.bookingTime : undefined,
    paymentMethodName: methodName(booking.paymentTypeName),
  };
});
