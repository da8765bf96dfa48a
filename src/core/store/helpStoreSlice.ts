import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type HelpStoreState = {
  selectedCity: string | null;
  selectedCityId: number | null;
  /** Address of the collection point. */
  selectedCollectionPoint: string | null;
  selectedWarehouseId: number | null;
  latitude: number | null;
  longitude: number | null;
  selectedPlatform: string | null;
  selectedShoppingPlatformId: number | null;
  selectedCourier: string | null;
  selectedCourierProviderId: number | null;
  trackingNumber: string;
  refundTimeframeDate: string | null;
  /** Whether the parcel is inspected on arrival. This needs the three pictures below. */
  zavitoProtection: boolean;
  sellerDetailsImage: string | null;
  storeScreenshotImage: string | null;
  itemScreenshotImage: string | null;
  contactPreference: 'whatsapp' | 'call' | 'both';
};

const initialState: HelpStoreState = {
  selectedCity: null,
  selectedCityId: null,
  selectedCollectionPoint: null,
  selectedWarehouseId: null,
  latitude: null,
  longitude: null,
  selectedPlatform: null,
  selectedShoppingPlatformId: null,
  selectedCourier: null,
  selectedCourierProviderId: null,
  trackingNumber: '',
  refundTimeframeDate: null,
  zavitoProtection: false,
  sellerDetailsImage: null,
  storeScreenshotImage: null,
  itemScreenshotImage: null,
  contactPreference: 'both',
};

/** The assisted-shopping request in progress. */
const helpStoreSlice = createSlice({
  name: 'helpStore',
  initialState,
  reducers: {
    resetHelpStore: () => initialState,
    setHelpStoreDetails(state, { payload }: PayloadAction<Partial<HelpStoreState>>) {
      Object.assign(state, payload);
    },
  },
});

export const helpStoreReducer = helpStoreSlice.reducer;
export const { resetHelpStore, setHelpStoreDetails } = helpStoreSlice.actions;
