import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type Rating = { rating: number; review: string };

/** Ratings of couriers that were begun and not sent yet, by the id of their parcel. */
const courierRatingsSlice = createSlice({
  name: 'courierRatings',
  initialState: {} as Record<number, Rating | undefined>,
  reducers: {
    keepCourierRating(state, { payload }: PayloadAction<Rating & { parcelId: number }>) {
      const { parcelId, ...rating } = payload;
      state[parcelId] = rating;
    },
    forgetCourierRating(state, { payload: parcelId }: PayloadAction<number>) {
      delete state[parcelId];
    },
  },
});

export const courierRatingsReducer = courierRatingsSlice.reducer;
export const { keepCourierRating, forgetCourierRating } = courierRatingsSlice.actions;
