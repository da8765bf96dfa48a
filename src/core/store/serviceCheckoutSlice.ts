import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LocalFile, Point } from '@/core/platform/types';

export type Place = Point & { address: string };

/** An answer in an operator service's form. Lists hold the chosen options. */
export type FieldValue = string | string[] | Place | LocalFile | null;

type ServiceCheckoutState = {
  serviceId: number | null;
  providerId: number | null;
  /** Null when the price comes from an offer in the chat. */
  pricePlanId: number | null;
  /** Price of an accepted chat offer. */
  orderPrice: number | null;
  date: string | null;
  address: string;
  latitude: number | null;
  longitude: number | null;
  issue: string;
  technicianNote: string;
  problemImages: string[];
  usePoints: boolean;
  paymentMethod: string;
  /** Answers of an operator service's form, by field name. */
  dynamicFields: Partial<Record<string, FieldValue>>;
};

const initialState: ServiceCheckoutState = {
  serviceId: null,
  providerId: null,
  pricePlanId: null,
  orderPrice: null,
  date: null,
  address: '',
  latitude: null,
  longitude: null,
  issue: '',
  technicianNote: '',
  problemImages: [],
  usePoints: false,
  paymentMethod: '',
  dynamicFields: {},
};

/** The service booking or application in progress. */
const serviceCheckoutSlice = createSlice({
  name: 'serviceCheckout',
  initialState,
  reducers: {
    resetServiceCheckout: () => initialState,
    setServiceDetails(state, { payload }: PayloadAction<Partial<ServiceCheckoutState>>) {
      Object.assign(state, payload);
    },
    setDynamicFieldValue(state, { payload }: PayloadAction<{ fieldName: string; value: FieldValue }>) {
      state.dynamicFields[payload.fieldName] = payload.value;
    },
  },
});

export const serviceCheckoutReducer = serviceCheckoutSlice.reducer;
export const { resetServiceCheckout, setServiceDetails, setDynamicFieldValue } = serviceCheckoutSlice.actions;
