import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Availability of service providers, by provider id. 1 means available. */
const providerAvailabilitySlice = createSlice({
  name: 'providerAvailability',
  initialState: { providers: {} as Record<number, number> },
  reducers: {
    setProviderAvailability(state, { payload }: PayloadAction<{ providerId: number; status: number }>) {
      state.providers[payload.providerId] = payload.status;
    },
  },
});

export const providerAvailabilityReducer = providerAvailabilitySlice.reducer;
export const { setProviderAvailability } = providerAvailabilitySlice.actions;
