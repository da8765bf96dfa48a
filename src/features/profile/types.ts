/** A place that the customer has things delivered to. */
export type SavedAddress = {
  id: number;
  /** "Home", "Work" or a label of the customer's own. */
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
