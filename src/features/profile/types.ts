export type SavedAddress = {
  id: number;
  /** "Home", "Work" or the customer's own label. */
  name: string;
  address: string;
  /** Building, floor or unit. */
  locationDetail: string;
  landMark: string;
  contactName: string;
  contactPhone: string;
  noteToRider: string;
  lat: number;
  lng: number;
};
