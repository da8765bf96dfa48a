import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ParcelAddressDetails = {
  /** Follows later than the point. */
  address: string;
  /** With the country's dial code: "+60123456789". */
  contactNumber: string;
  name: string;
  instructions: string;
  lat?: number;
  lng?: number;
};

export type ParcelDraft = {
  senderAddressDetails: ParcelAddressDetails;
  receiverAddressDetails: ParcelAddressDetails;
  paymentMethod: string;
  riderTip: number;
  usePoints: boolean;
  vehicle: number | null;
  /** What fits into the vehicle. */
  vehicleText: string;
};

const noDetails: ParcelAddressDetails = { address: '', contactNumber: '', name: '', instructions: '' };

const initialState: ParcelDraft = {
  senderAddressDetails: noDetails,
  receiverAddressDetails: noDetails,
  paymentMethod: 'wallet',
  riderTip: 0,
  usePoints: false,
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
    setVehicle(state, { payload }: PayloadAction<{ id: number; text: string }>) {
      state.vehicle = payload.id;
      state.vehicleText = payload.text;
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
  setVehicle,
} = onDemandParcelSlice.actions;
