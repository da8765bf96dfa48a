import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SelectedLocation } from './records';

/** What can be typed about an address. */
export type AddressForm = {
  /** "Other" stands for a label of the customer's own. These names are the same in every language. */
  addressType: 'Home' | 'Work' | 'Other';
  /** Saved as the address's `name`. */
  label: string;
  /** Building, floor or unit. */
  locationDetail: string;
  landMark: string;
  contactName: string;
  contactPhone: string;
  noteToRider: string;
};

type AddressState = {
  /** The place picked for the address that is being added or edited. */
  selectedLocation: SelectedLocation | null;
  status: 'add' | 'edit';
  /** What was typed for the new address. It outlives its screen while the customer looks at the map again. */
  form: AddressForm | null;
};

const initialState: AddressState = { selectedLocation: null, status: 'add', form: null };

const addressSlice = createSlice({
  name: 'address',
  initialState,
  reducers: {
    selectLocation(state, { payload }: PayloadAction<SelectedLocation | null>) {
      state.selectedLocation = payload;
    },
    /** Begins a new address. */
    setAddMode: (): AddressState => initialState,
    keepAddressForm(state, { payload }: PayloadAction<AddressForm | null>) {
      state.form = payload;
    },
    setEditMode(state) {
      state.status = 'edit';
    },
  },
});

export const addressReducer = addressSlice.reducer;
export const { selectLocation, setAddMode, keepAddressForm, setEditMode } = addressSlice.actions;
