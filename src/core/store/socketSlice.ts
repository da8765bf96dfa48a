import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const socketSlice = createSlice({
  name: 'socket',
  initialState: { isConnected: false },
  reducers: {
    setSocketConnected(state, { payload }: PayloadAction<boolean>) {
      state.isConnected = payload;
    },
  },
});

export const socketReducer = socketSlice.reducer;
export const { setSocketConnected } = socketSlice.actions;
