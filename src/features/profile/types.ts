import type { AddressForm } from '@/core/store/addressSlice';

export type SavedAddress = Omit<AddressForm, 'addressType' | 'label'> & {
  id: number;
  /** "Home", "Work" or the customer's own label. */
  name?: string | null;
  address: string;
  lat: number;
  lng: number;
};
