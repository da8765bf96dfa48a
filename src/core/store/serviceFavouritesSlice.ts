import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { isYes } from '@/core/utils/isYes';

type ServiceMark = {
  isFavorite: boolean;
  /** -1 until the backend has answered with the real one. */
  favouriteId: number | null;
  /** A change failed, or was it made? The next record of the service tells. */
  isUncertain?: boolean;
};
type ServerMark = { serviceId: number; isFavorite?: number | boolean | null; favouriteId?: number | null };

/** Favourite services, by service id. */
const serviceFavouritesSlice = createSlice({
  name: 'serviceFavourites',
  initialState: { items: {} as Record<number, ServiceMark> },
  reducers: {
    /** Marks that are known stay: the record may have been read before the user changed them. */
    hydrateServiceFromServer(state, { payload }: PayloadAction<ServerMark>) {
      const known = state.items[payload.serviceId];
      if (known && !known.isUncertain) return;
      const isFavorite = isYes(payload.isFavorite);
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
    doubtServiceFavourite(state, { payload }: PayloadAction<{ serviceId: number }>) {
      state.items[payload.serviceId].isUncertain = true;
    },
  },
});

export const serviceFavouritesReducer = serviceFavouritesSlice.reducer;
export const { hydrateServiceFromServer, setServiceFavourite, unsetServiceFavourite, doubtServiceFavourite } =
  serviceFavouritesSlice.actions;
