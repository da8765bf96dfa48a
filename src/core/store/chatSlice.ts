import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type UnsentText = { text: string; sentAt: number };

const chatSlice = createSlice({
  name: 'chat',
  initialState: {
    /** The name of the open chat. */
    activeChatOrderId: null as string | null,
    /** Texts that were not sent, by the name of their chat, in the order they were written. */
    unsentTexts: {} as Record<string, UnsentText[] | undefined>,
  },
  reducers: {
    setActiveChatOrderId(state, { payload }: PayloadAction<string>) {
      state.activeChatOrderId = payload;
    },
    clearActiveChatOrderId(state) {
      state.activeChatOrderId = null;
    },
    keepUnsentText({ unsentTexts }, { payload }: PayloadAction<UnsentText & { chat: string }>) {
      const { chat, ...unsent } = payload;
      unsentTexts[chat] = [...(unsentTexts[chat] ?? []), unsent].sort(
        (one, other) => one.sentAt - other.sentAt,
      );
    },
    forgetUnsentTexts({ unsentTexts }, { payload: chat }: PayloadAction<string>) {
      delete unsentTexts[chat];
    },
  },
});

export const chatReducer = chatSlice.reducer;
export const { setActiveChatOrderId, clearActiveChatOrderId, keepUnsentText, forgetUnsentTexts } =
  chatSlice.actions;
