import type { SavedAddress } from './types';

/** "Other" stands for a label of the customer's own. These names are the same in every language. */
export const addressTypes = ['Home', 'Work', 'Other'] as const;
export type AddressType = (typeof addressTypes)[number];

/** The fields of the form. The place itself is chosen on the map. */
export type AddressForm = Pick<
  SavedAddress,
  'locationDetail' | 'landMark' | 'contactName' | 'contactPhone' | 'noteToRider'
> & {
  addressType: AddressType;
  /** Saved as the address's `name`. */
  label: string;
};

const newAddress: AddressForm = {
  addressType: 'Home',
  label: 'Home',
  locationDetail: '',
  landMark: '',
  contactName: '',
  contactPhone: '',
  noteToRider: '',
};

export function toAddressForm(address: SavedAddress | undefined): AddressForm {
  if (!address) return newAddress;
  const { name, locationDetail, landMark, contactName, contactPhone, noteToRider } = address;
  const known = addressTypes.find((type) => type.toLowerCase() === name.toLowerCase());
  const type = known ?? 'Other';
  return {
    ...withType(type),
    ...(type === 'Other' && { label: name }),
    locationDetail,
    landMark,
    contactName,
    contactPhone,
    noteToRider,
  };
}

/** With "Other", the user types the label. */
export function withType(addressType: AddressType): Pick<AddressForm, 'addressType' | 'label'> {
  return { addressType, label: addressType === 'Other' ? '' : addressType };
}
