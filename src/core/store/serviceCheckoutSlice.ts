import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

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
  dynamicFields: Record<string, unknown>;
  formConfig: unknown;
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
  formConfig: null,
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
    setDynamicFieldValue(state, { payload }: PayloadAction<{ fieldName: string; value: unknown }>) {
      state.dynamicFields[payload.fieldName] = payload.value;
    },
    setFormConfig(state, { payload }: PayloadAction<unknown>) {
      state.formConfig = payload;
    },
  },
});

export const serviceCheckoutReducer = serviceCheckoutSlice.reducer;
export const { resetServiceCheckout, setServiceDetails, setDynamicFieldValue, setFormConfig } =
  serviceCheckoutSlice.actions;
