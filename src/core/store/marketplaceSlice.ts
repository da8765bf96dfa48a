import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The marketplace's wishlist, latest first. */
const marketplaceSlice = createSlice({
  name: 'marketplace',
  initialState: { wishlistIds: [] as string[] },
  reducers: {
    toggleWishlist(state, { payload }: PayloadAction<string>) {
      const others = state.wishlistIds.filter((id) => id !== payload);
      state.wishlistIds = others.length < state.wishlistIds.length ? others : [payload, ...others];
    },
    clearWishlist(state) {
      state.wishlistIds = [];
    },
  },
});

export const marketplaceReducer = marketplaceSlice.reducer;
export const { toggleWishlist, clearWishlist } = marketplaceSlice.actions;
