import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { RestaurantType } from './records';

/** The restaurant types, loaded at the start of the app. */
const categoriesSlice = createSlice({
  name: 'categories',
  initialState: { categories: [] as RestaurantType[] },
  reducers: {
    setCategories(state, { payload }: PayloadAction<RestaurantType[]>) {
      state.categories = payload;
    },
  },
});

export const categoriesReducer = categoriesSlice.reducer;
export const { setCategories } = categoriesSlice.actions;
