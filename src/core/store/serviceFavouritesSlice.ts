import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type ServiceMark = { isFavorite: boolean; favouriteId: number | null };
type ServerMark = { serviceId: number; isFavorite?: number | boolean | null; favouriteId?: number | null };

/** Favourite services, by service id. */
const serviceFavouritesSlice = createSlice({
  name: 'serviceFavourites',
  initialState: { items: {} as Record<number, ServiceMark> },
  reducers: {
    hydrateServiceFromServer(state, { payload }: PayloadAction<ServerMark>) {
      const isFavorite = payload.isFavorite === 1 || payload.isFavorite === true;
      state.items[payload.serviceId] = { isFavorite, favouriteId: payload.favouriteId || null };
    },
    setServiceFavourite(
      state,
      { payload }: PayloadAction<{ serviceId: number; favouriteId: number | null }>,
    ) {
      state.items[payload.serviceId] = { isFavorite: true, favouriteId: payload.favouriteId };
    },
    unsetServiceFavourite(state, { payload }: PayloadAction<{ serviceId: number }>) {
      state.items[payload.serviceId] = { isFavorite: false, favouriteId: null };
    },
  },
});

export const serviceFavouritesReducer = serviceFavouritesSlice.reducer;
export const { hydrateServiceFromServer, setServiceFavourite, unsetServiceFavourite } =
  serviceFavouritesSlice.actions;
