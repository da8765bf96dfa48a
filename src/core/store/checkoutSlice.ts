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
  /** `dateLabel` of the chosen day. */
  scheduledDate: string | null;
  scheduledTime: TimeSlot | null;
  userAddress: DeliveryAddress | null;
  usePoints: boolean;
  /** The dishes that the payment page was opened for, as text. Without them it leads back to the confirmation. */
  confirmedDishes: string | null;
  /** The new order, once an earlier one has been placed again. */
  placedAs: number | null;
};

export const NOTHING_CHOSEN: Checkout = {
  voucher: null,
  paymentMethod: null,
  isSelfPickup: false,
  scheduledDate: null,
  scheduledTime: null,
  userAddress: null,
  usePoints: false,
  confirmedDishes: null,
  placedAs: null,
};

/**
 * The food orders in progress, by the id of the cart, or of the earlier order that is placed again. Several can be
 * open at once. One that has been placed is no longer here.
 */
const checkoutSlice = createSlice({
  name: 'checkout',
  initialState: {} as Record<number, Checkout | undefined>,
  reducers: {
    startCheckout(state, { payload: orderId }: PayloadAction<number>) {
      state[orderId] = NOTHING_CHOSEN;
    },
    clearCheckout(state, { payload: orderId }: PayloadAction<number>) {
      delete state[orderId];
    },
    setCheckoutDetails(state, { payload }: PayloadAction<{ orderId: number } & Partial<Checkout>>) {
      const { orderId, ...details } = payload;
      const checkout = state[orderId];
      if (checkout) Object.assign(checkout, details);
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
export const { startCheckout, clearCheckout, setCheckoutDetails, clearUserAddress } = checkoutSlice.actions;
