import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MapPoint } from '@/core/platform/types';
import type { AppliedVoucher, TimeSlot } from './records';

export type DeliveryAddress = {
  lat: number;
  lng: number;
  addressId: number;
  address: string;
  contactName: string;
  contactPhone: string;
  noteToRider?: string;
};

type CheckoutState = {
  voucher: AppliedVoucher | null;
  restaurantId: number | null;
  restaurantLat: number | null;
  restaurantLng: number | null;
  /** Code of the chosen payment method. */
  paymentMethod: string | null;
  isSelfPickup: boolean;
  shouldDisplayCod: boolean;
  /** `dateLabel` of the chosen day. */
  scheduledDate: string | null;
  scheduledTime: TimeSlot | null;
  userAddress: DeliveryAddress | null;
};

const initialState: CheckoutState = {
  voucher: null,
  restaurantId: null,
  restaurantLat: null,
  restaurantLng: null,
  paymentMethod: null,
  isSelfPickup: false,
  shouldDisplayCod: true,
  scheduledDate: null,
  scheduledTime: null,
  userAddress: null,
};

/** The food order in progress. */
const checkoutSlice = createSlice({
  name: 'checkout',
  initialState,
  reducers: {
    clearCheckout: () => initialState,
    setRestaurantId(state, { payload }: PayloadAction<number>) {
      state.restaurantId = payload;
    },
    setVoucher(state, { payload }: PayloadAction<AppliedVoucher>) {
      state.voucher = payload;
    },
    clearVoucher(state) {
      state.voucher = null;
    },
    setUserAddress(state, { payload }: PayloadAction<DeliveryAddress>) {
      const { lat, lng, addressId, address, contactName, contactPhone, noteToRider = '' } = payload;
      state.userAddress = { lat, lng, addressId, address, contactName, contactPhone, noteToRider };
    },
    clearUserAddress(state) {
      state.userAddress = null;
    },
    setRestLocation(state, { payload }: PayloadAction<MapPoint>) {
      state.restaurantLat = payload.lat;
      state.restaurantLng = payload.lng;
    },
    setPaymentMethod(state, { payload }: PayloadAction<string | null>) {
      state.paymentMethod = payload;
    },
    enableSelfPickup(state) {
      state.isSelfPickup = true;
    },
    disableSelfPickup(state) {
      state.isSelfPickup = false;
    },
    setShouldDisplayCod(state, { payload }: PayloadAction<boolean>) {
      state.shouldDisplayCod = payload;
    },
    setScheduledDate(state, { payload }: PayloadAction<string | null>) {
      state.scheduledDate = payload;
    },
    setScheduledTime(state, { payload }: PayloadAction<TimeSlot | null>) {
      state.scheduledTime = payload;
    },
  },
});

export const checkoutReducer = checkoutSlice.reducer;
export const {
  clearCheckout,
  setRestaurantId,
  setVoucher,
  clearVoucher,
  setUserAddress,
  clearUserAddress,
  setRestLocation,
  setPaymentMethod,
  enableSelfPickup,
  disableSelfPickup,
  setShouldDisplayCod,
  setScheduledDate,
  setScheduledTime,
} = checkoutSlice.actions;
