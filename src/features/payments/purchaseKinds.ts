import type { PaymentMethodOption } from '@/core/store/records';
import { isBruneiCountry } from '@/core/utils/appCountry';
import {
  bookingPayment,
  isPaidWhenSent,
  orderPayment,
  type PaymentHandler,
  shoppingPayment,
  topupPayment,
} from '@/core/utils/paymentMethods';
import type { FpxOrderType, FpxTempOrder } from './bank/types';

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

export type AnyPurchase = { body: object };

const PAYMENT_FIELDS = [
  'paymentTypeId',
  'paymentTypeName',
  'razorPayOrderId',
  'paymentKey',
  'paymentMethod',
] as const;

export const isPaymentField = (name: string) => PAYMENT_FIELDS.some((field) => field === name);

/** How the backend names the way to pay for it, for all but top-ups. */
export const paymentNameIn = ({ body }: AnyPurchase): unknown =>
  'paymentTypeName' in body ? body.paymentTypeName : undefined;

/** A purchase as the checkout writes it. The payment's own fields are added with the payment. */
export type Unpaid<Purchase extends AnyPurchase> = Omit<Purchase, 'body'> & {
  body: Omit<Purchase['body'], (typeof PAYMENT_FIELDS)[number]>;
};

type Circumstances = {
  /** The customer's. */
  country: string | null;
  /** Whether Google Pay or Apple Pay works on this phone. */
  canPhonePay: boolean;
  /** Of food. */
  isSelfPickup?: boolean;
};

const always = () => true;
const hasNoPhonePay = ({ canPhonePay }: Circumstances) => !canPhonePay;
/** Banks there do not take part in online banking. */
const isInBrunei = ({ country }: Circumstances) => isBruneiCountry(country);
const isPickedUp = ({ isSelfPickup = false }: Circumstances) => isSelfPickup;

type Rules<Purchase> = {
  /** When a payment method, by its code, is not offered. Others always are, also unknown ones. */
  excluded: { [Code in string]?: (circumstances: Circumstances) => boolean };
  /** The payment method, and its names in the body. */
  payment(code: string): { method: PaymentHandler };
  /** The key that proves a payment by card, Google Pay or Apple Pay. Other methods have none. */
  proof(key: string | null): object;
  /** What the backend makes once the customer has paid at a bank. */
  tempOrder(purchase: Purchase, userId: number): FpxTempOrder['metaData'];
  receipt: FpxOrderType;
  /** Where the customer finds what they have bought. */
  place: 'orders' | 'shopping' | 'bookings' | 'history';
  merchantName: 'zavito' | 'Zavito';
  /** Its price does not change while the customer thinks. */
  hasFixedPrice?: true;
  /** The backend takes the amount of an online payment as text. */
  isAmountText?: true;
  /** Apple Pay does not ask for the phone number. */
  needsNoPhone?: true;
  /** The backend makes a second one even of what can be bought only once. */
  allowsDuplicates?: true;
};

const paymentKey = (key: string | null) => ({ paymentKey: key });
const keyIfAny = (key: string | null) => (key === null ? {} : { paymentKey: key });

const rules: { [Kind in PurchaseKind]: Rules<Purchases[Kind]> } = {
  food: {
    excluded: { COD: isPickedUp, gp_ap: hasNoPhonePay },
    payment: orderPayment,
    proof: (razorPayOrderId) => ({ razorPayOrderId }),
    tempOrder: ({ body }) => ({
      order_type: 'food',
      order_id: body.orderId,
      orderData: JSON.stringify(body),
    }),
    receipt: 'food',
    place: 'orders',
    merchantName: 'zavito',
  },
  parcel: {
    excluded: { gp_ap: hasNoPhonePay },
    payment: orderPayment,
    proof: paymentKey,
    tempOrder: ({ body }) => ({ order_type: 'parcel', order_id: null, orderData: JSON.stringify(body) }),
    receipt: 'express',
    place: 'orders',
    merchantName: 'zavito',
  },
  booking: {
    excluded: { COD: always, gp_ap: hasNoPhonePay },
    payment: bookingPayment,
    proof: paymentKey,
    tempOrder: ({ body }) => ({ order_type: 'provider_booking', orderData: JSON.stringify(body) }),
    receipt: 'service',
    place: 'bookings',
    merchantName: 'Zavito',
    needsNoPhone: true,
    // It takes an offer for open until the app has marked it as booked.
    allowsDuplicates: true,
  },
  assistedShopping: {
    excluded: { fpx: isInBrunei, gp_ap: hasNoPhonePay },
    payment: shoppingPayment,
    proof: paymentKey,
    tempOrder: ({ orderId, body: { paymentKey: _none, ...body } }, userId) => ({
      order_type: 'ruvotandle',
      orderData: { orderId, ...body, userId },
    }),
    receipt: 'ruvotandle',
    place: 'shopping',
    merchantName: 'Zavito',
  },
  bill: {
    excluded: { COD: always },
    payment: orderPayment,
    proof: keyIfAny,
    tempOrder: ({ body }) => ({ order_type: 'billing', orderData: JSON.stringify(body) }),
    receipt: 'billing',
    place: 'history',
    merchantName: 'zavito',
    hasFixedPrice: true,
    isAmountText: true,
  },
  topup: {
    excluded: { fpx: isInBrunei },
    payment: topupPayment,
    proof: keyIfAny,
    tempOrder: ({ body }) => ({ order_type: 'wallet', order_id: null, orderData: JSON.stringify(body) }),
    receipt: 'credit',
    place: 'history',
    merchantName: 'zavito',
    hasFixedPrice: true,
  },
};

/** Only `usePayment` names a kind, and it makes sure that the purchase is of this kind. */
export const rulesOf = <Purchase extends AnyPurchase>(kind: PurchaseKind) =>
  rules[kind] as Rules<unknown> as Rules<Purchase>;

/** What the customer is about to pay for. */
export type Offer = { kind: PurchaseKind; isSelfPickup?: boolean };

/** The payment methods for it. */
export function methodsFor(
  { kind, isSelfPickup }: Offer,
  methods: PaymentMethodOption[],
  phone: Omit<Circumstances, 'isSelfPickup'>,
): PaymentMethodOption[] {
  const { excluded } = rules[kind];
  const offered = methods.filter(({ code }) => !excluded[code]?.({ ...phone, isSelfPickup }));
  if (kind !== 'topup') return offered;
  // The others would fill the wallet from nothing.
  const paidFirst = offered.filter(({ code }) => !isPaidWhenSent(orderPayment(code).method));
  return paidFirst.sort((one, other) => one.pId - other.pId);
}
