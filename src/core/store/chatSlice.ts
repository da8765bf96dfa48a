import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The chat on screen: the order's id, or the provider's in a provider chat. */
const chatSlice = createSlice({
  name: 'chat',
  initialState: { activeChatOrderId: null as number | null },
  reducers: {
    setActiveChatOrderId(state, { payload }: PayloadAction<number>) {
      state.activeChatOrderId = payload;
    },
    clearActiveChatOrderId(state) {
      state.activeChatOrderId = null;
    },
  },
});

export const chatReducer = chatSlice.reducer;
export const { setActiveChatOrderId, clearActiveChatOrderId } = chatSlice.actions;
