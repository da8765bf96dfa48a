import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isYes } from '@/core/utils/isYes';

/** `fvrtId` is -1 until the backend has answered with the real one. */
type FavouriteMark = { isFavorite: boolean; fvrtId: number | null };
type ServerMark = { restaurantId: number; isFavorite?: number | boolean | null; fvrtId?: number | null };

/** Favourite restaurants, by restaurant id. All lists and pages take their hearts from here. */
const favouritesSlice = createSlice({
  name: 'favourites',
  initialState: { items: {} as Record<number, FavouriteMark> },
  reducers: {
    hydrateFromServer(state, { payload }: PayloadAction<ServerMark>) {
      const isFavorite = isYes(payload.isFavorite);
      state.items[payload.restaurantId] = { isFavorite, fvrtId: payload.fvrtId || null };
    },
    setFavourite(state, { payload }: PayloadAction<{ restaurantId: number; fvrtId: number | null }>) {
      state.items[payload.restaurantId] = { isFavorite: true, fvrtId: payload.fvrtId };
    },
    unsetFavourite(state, { payload }: PayloadAction<{ restaurantId: number }>) {
      state.items[payload.restaurantId] = { isFavorite: false, fvrtId: null };
    },
  },
});

export const favouritesReducer = favouritesSlice.reducer;
export const { hydrateFromServer, setFavourite, unsetFavourite } = favouritesSlice.actions;
