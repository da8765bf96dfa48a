import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Voucher } from './records';

export type ParcelAddressDetails = {
  address: string;
  contactNumber: string;
  name: string;
  instructions: string;
  lat?: number;
  lng?: number;
};

type ParcelState = {
  senderAddressDetails: ParcelAddressDetails;
  receiverAddressDetails: ParcelAddressDetails;
  pickupTime: string;
  paymentMethod: string;
  voucher: Voucher | null;
  riderTip: number;
  usePoints: boolean;
  /** Kilometres from sender to receiver. */
  distance: number;
  vehicle: number | null;
  vehicleText: string;
};

const noDetails: ParcelAddressDetails = { address: '', contactNumber: '', name: '', instructions: '' };

const initialState: ParcelState = {
  senderAddressDetails: noDetails,
  receiverAddressDetails: noDetails,
  pickupTime: 'Now (15 - 30 mins)',
  paymentMethod: 'wallet',
  voucher: null,
  riderTip: 0,
  usePoints: false,
  distance: 0,
  vehicle: null,
  vehicleText: '',
};

/** The parcel request in progress. */
const onDemandParcelSlice = createSlice({
  name: 'onDemandParcel',
  initialState,
  reducers: {
    resetParcelState: () => initialState,
    setSenderAddressDetails(state, { payload }: PayloadAction<Partial<ParcelAddressDetails>>) {
      Object.assign(state.senderAddressDetails, payload);
    },
    setReceiverAddressDetails(state, { payload }: PayloadAction<Partial<ParcelAddressDetails>>) {
      Object.assign(state.receiverAddressDetails, payload);
    },
    setPaymentMethod(state, { payload }: PayloadAction<string>) {
      state.paymentMethod = payload;
    },
    setRiderTip(state, { payload }: PayloadAction<number>) {
      state.riderTip = payload;
    },
    setUsePoints(state, { payload }: PayloadAction<boolean>) {
      state.usePoints = payload;
    },
    setDistance(state, { payload }: PayloadAction<number>) {
      state.distance = payload;
    },
    setVehicle(state, { payload }: PayloadAction<number>) {
      state.vehicle = payload;
    },
    setVehicleText(state, { payload }: PayloadAction<string>) {
      state.vehicleText = payload;
    },
  },
});

export const onDemandParcelReducer = onDemandParcelSlice.reducer;
export const {
  resetParcelState,
  setSenderAddressDetails,
  setReceiverAddressDetails,
  setPaymentMethod,
  setRiderTip,
  setUsePoints,
  setDistance,
  setVehicle,
  setVehicleText,
} = onDemandParcelSlice.actions;
