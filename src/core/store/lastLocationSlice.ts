import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isSamePlace } from '@/core/utils/points';
import { leaveLocation } from './authSlice';

type LastLocationState = { lastLat: number | null; lastLng: number | null; lastAddress: string | null };

const initialState: LastLocationState = { lastLat: null, lastLng: null, lastAddress: null };

/** The last known delivery position, where the map pickers start. */
const lastLocationSlice = createSlice({
  name: 'lastLocation',
  initialState,
  reducers: {
    setLastLocation(
      _state,
      { payload }: PayloadAction<{ lat: number | null; lng: number | null; address: string }>,
    ) {
      return { lastLat: payload.lat, lastLng: payload.lng, lastAddress: payload.address };
    },
  },
  extraReducers: (builder) =>
    builder.addCase(leaveLocation, ({ lastLat: lat, lastLng: lng }, { payload }) =>
      isSamePlace({ lat, lng }, payload) ? initialState : undefined,
    ),
});

export const lastLocationReducer = lastLocationSlice.reducer;
export const { setLastLocation } = lastLocationSlice.actions;
