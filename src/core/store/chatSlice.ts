import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The open chat: the id of its order or, in chats with providers, of the provider. */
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
