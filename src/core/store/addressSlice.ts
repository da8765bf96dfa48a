import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SelectedLocation } from './records';

type AddressState = { selectedLocation: SelectedLocation | null; status: 'add' | 'edit' };

const initialState: AddressState = { selectedLocation: null, status: 'add' };

/** The place picked for the address that is being added or edited. */
const addressSlice = createSlice({
  name: 'address',
  initialState,
  reducers: {
    selectLocation(state, { payload }: PayloadAction<SelectedLocation | null>) {
      state.selectedLocation = payload;
    },
    setAddMode(state) {
      state.status = 'add';
    },
    setEditMode(state) {
      state.status = 'edit';
    },
  },
});

export const addressReducer = addressSlice.reducer;
export const { selectLocation, setAddMode, setEditMode } = addressSlice.actions;
