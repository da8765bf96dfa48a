import { type PurchaseKind, rulesOf } from './purchaseKinds';

const payment = { paymentTypeId: 2, paymentTypeName: 'razorpay' };
const body = { orderId: 3, ...payment, paymentKey: null };
const orderData = JSON.stringify(body);

test.each<[PurchaseKind, object, object]>([
  ['food', { body }, { order_type: 'food', order_id: 3, orderData }],
  ['parcel', { body }, { order_type: 'parcel', order_id: null, orderData }],
  ['booking', { body }, { order_type: 'provider_booking', orderData }],
  ['bill', { body }, { order_type: 'billing', orderData }],
  ['topup', { body }, { order_type: 'wallet', order_id: null, orderData }],
  [
    'assistedShopping',
    { orderId: 9, body: { ...payment, paymentKey: null } },
    { order_type: 'ruvotandle', orderData: { orderId: 9, ...payment, userId: 7 } },
  ],
])('the temporary order of the kind "%s"', (kind, purchase, metaData) => {
  expect(rulesOf(kind).tempOrder(purchase as { body: object }, 7)).toEqual(metaData);
});
