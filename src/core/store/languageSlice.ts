import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { LanguageCode } from '@/core/i18n/engine';

/** `store.ts` reacts to changes: it switches the texts and stores the choice. */
const languageSlice = createSlice({
  name: 'language',
  initialState: { language: 'en' as LanguageCode },
  reducers: {
    setLanguage(state, { payload }: PayloadAction<LanguageCode>) {
      state.language = payload;
    },
  },
});

export const languageReducer = languageSlice.reducer;
export const { setLanguage } = languageSlice.actions;
