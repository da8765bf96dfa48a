import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type PendingLocationShare =
  | { receiverType: 'provider'; orderType: 'provider'; receiverId: number }
  | {
      receiverType: 'rider';
      orderType: 'food' | 'parcel';
      orderId: number;
      /** Unknown when the chat has only just been opened. */
      receiverId?: number;
    };

/** The chat that a place is being picked for. */
const chatLocationSlice = createSlice({
  name: 'chatLocation',
  initialState: { pendingLocationShare: null as PendingLocationShare | null },
  reducers: {
    setPendingLocationShare(state, { payload }: PayloadAction<PendingLocationShare>) {
      state.pendingLocationShare = payload;
    },
    clearPendingLocationShare(state) {
      state.pendingLocationShare = null;
    },
  },
});

export const chatLocationReducer = chatLocationSlice.reducer;
export const { setPendingLocationShare, clearPendingLocationShare } = chatLocationSlice.actions;
