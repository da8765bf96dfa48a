import {
  bookingPayment,
  orderPayment,
  type PaymentHandler,
  shoppingPayment,
  topupPayment,
} from '@/core/utils/paymentMethods';
import type { FpxOrderType, FpxTempOrder } from '../../types';

type PaymentType = { paymentTypeId: number; paymentTypeName?: string };

/**
 * What the payment needs to know of a purchase, by kind. `body` is sent to the backend. Checkouts may keep more
 * beside it, for the steps that follow the purchase.
 */
export type Purchases = {
  food: { body: PaymentType & { razorPayOrderId: string | null; orderId: number | null } };
  parcel: { body: PaymentType & { paymentKey: string | null } };
  booking: { body: PaymentType & { paymentKey: string | null } };
  assistedShopping: { orderId: number; body: PaymentType & { paymentKey: string | null } };
  bill: { body: PaymentType & { paymentKey?: string } };
  topup: { body: { paymentMethod: string; paymentKey?: string } };
};

export type PurchaseKind = keyof Purchases;

export type Body = { body: object };

const PAYMENT_FIELDS = [
  'paymentTypeId',
  'paymentTypeName',
  'razorPayOrderId',
  'paymentKey',
  'paymentMethod',
] as const;

export const isPaymentField = (name: string) => PAYMENT_FIELDS.some((field) => field === name);

/** A purchase as the checkout writes it. The payment's own fields are added with the payment. */
export type Unpaid<Purchase extends Body> = Omit<Purchase, 'body'> & {
  body: Omit<Purchase['body'], (typeof PAYMENT_FIELDS)[number]>;
};

type Rules<Purchase> = {
  /** The payment method, and its names in the body. */
  payment(code: string): { method: PaymentHandler };
  /** The key that proves a payment by card, Google Pay or Apple Pay. Other methods have none. */
  proof(key: string | null): object;
  /** What the backend makes once the customer has paid at a bank. */
  tempOrder(purchase: Purchase, userId: number): FpxTempOrder['metaData'];
  receipt: FpxOrderType;
  merchantName: 'zavito' | 'Zavito';
};

const paymentKey = (key: string | null) => ({ paymentKey: key });
const keyIfAny = (key: string | null) => (key === null ? {} : { paymentKey: key });

const rules: { [Kind in PurchaseKind]: Rules<Purchases[Kind]> } = {
  food: {
    payment: orderPayment,
    proof: (razorPayOrderId) => ({ razorPayOrderId }),
    tempOrder: ({ body }) => ({
      order_type: 'food',
      order_id: body.orderId,
      orderData: JSON.stringify(body),
    }),
    receipt: 'food',
    merchantName: 'zavito',
  },
  parcel: {
    payment: orderPayment,
    proof: paymentKey,
    tempOrder: ({ body }) => ({ order_type: 'parcel', order_id: null, orderData: JSON.stringify(body) }),
    receipt: 'express',
    merchantName: 'zavito',
  },
  booking: {
    payment: bookingPayment,
    proof: paymentKey,
    tempOrder: ({ body }) => ({ order_type: 'provider_booking', orderData: JSON.stringify(body) }),
    receipt: 'service',
    merchantName: 'Zavito',
  },
  assistedShopping: {
    payment: shoppingPayment,
    proof: paymentKey,
    tempOrder: ({ orderId, body: { paymentKey: _none, ...body } }, userId) => ({
      order_type: 'ruvotandle',
      orderData: { orderId, ...body, userId },
    }),
    receipt: 'ruvotandle',
    merchantName: 'Zavito',
  },
  bill: {
    payment: orderPayment,
    proof: keyIfAny,
    tempOrder: ({ body }) => ({ order_type: 'billing', orderData: JSON.stringify(body) }),
    receipt: 'billing',
    merchantName: 'zavito',
  },
  topup: {
    payment: topupPayment,
    proof: keyIfAny,
    tempOrder: ({ body }) => ({ order_type: 'wallet', order_id: null, orderData: JSON.stringify(body) }),
    receipt: 'credit',
    merchantName: 'zavito',
  },
};

/** Only `usePayment` names a kind, and it makes sure that the purchase is of this kind. */
export const rulesOf = <Purchase extends Body>(kind: PurchaseKind) =>
  rules[kind] as Rules<unknown> as Rules<Purchase>;
