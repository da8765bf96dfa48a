import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AppliedVoucher, TimeSlot } from './records';

export type DeliveryAddress = {
  lat: number;
  lng: number;
  addressId: number;
  address: string;
  contactName: string;
  contactPhone: string;
  noteToRider?: string | null;
};

/** What the customer has chosen for one food order. */
export type Checkout = {
  voucher: AppliedVoucher | null;
  /** Code of the chosen payment method. */
  paymentMethod: string | null;
  isSelfPickup: boolean;
  /** Whether the pickup only stands in for a delivery, until the restaurant delivers again. */
  replacesDelivery: boolean;
  /** `dateLabel` of the chosen day. */
  scheduledDate: string | null;
  scheduledTime: TimeSlot | null;
  userAddress: DeliveryAddress | null;
  usePoints: boolean;
  /** The dishes that the payment page was opened for, as text. Without them it leads back to the confirmation. */
  confirmedDishes: string | null;
  /** Whether the last try to place it may have arrived. Then it may have used up the voucher. */
  mayBePlaced: boolean;
  /** The new order, once an earlier one has been placed again. */
  placedAs: number | null;
};

export const NOTHING_CHOSEN: Checkout = {
  voucher: null,
  paymentMethod: null,
  isSelfPickup: false,
  replacesDelivery: false,
  scheduledDate: null,
  scheduledTime: null,
  userAddress: null,
  usePoints: false,
  confirmedDishes: null,
  mayBePlaced: false,
  placedAs: null,
};

/** Names a cart, or an earlier order that is placed again: a cart keeps its id when it is placed. */
export type OrderIdentity = [reOrder: boolean, id: number];
export const identityOf = (id: number, reOrder = false): OrderIdentity => [reOrder, id];

type Checkouts = Record<string, Checkout | undefined>;

/** Undefined before `startCheckout`, and once the cart has been placed. */
export const checkoutOf = (order: OrderIdentity, checkouts: Checkouts) => checkouts[String(order)];

/** The food orders in progress. Several can be open at once. */
const checkoutSlice = createSlice({
  name: 'checkout',
  initialState: {} as Checkouts,
  reducers: {
    startCheckout(state, { payload: order }: PayloadAction<OrderIdentity>) {
      state[String(order)] = NOTHING_CHOSEN;
    },
    clearCheckout(state, { payload: order }: PayloadAction<OrderIdentity>) {
      delete state[String(order)];
    },
    setCheckoutDetails(state, { payload }: PayloadAction<{ order: OrderIdentity } & Partial<Checkout>>) {
      const { order, ...details } = payload;
      const checkout = checkoutOf(order, state);
      if (checkout) Object.assign(checkout, details);
    },
    /** An address that the customer has corrected stays chosen. */
    correctUserAddress(state, { payload }: PayloadAction<Omit<DeliveryAddress, 'lat' | 'lng'>>) {
      for (const checkout of Object.values(state)) {
        const address = checkout?.userAddress;
        if (address?.addressId === payload.addressId) Object.assign(address, payload);
      }
    },
    /** A deleted address must not stay chosen. */
    clearUserAddress(state, { payload: addressId }: PayloadAction<number>) {
      for (const checkout of Object.values(state)) {
        if (checkout?.userAddress?.addressId === addressId) checkout.userAddress = null;
      }
    },
  },
});

export const checkoutReducer = checkoutSlice.reducer;
export const { startCheckout, clearCheckout, setCheckoutDetails, correctUserAddress, clearUserAddress } =
  checkoutSlice.actions;
