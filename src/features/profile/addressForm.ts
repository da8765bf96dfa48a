import type { SavedAddress } from './types';

/** The two that every customer has, under these names in every language, and labels of their own. */
export const addressTypes = ['Home', 'Work', 'Other'] as const;
export type AddressType = (typeof addressTypes)[number];

/** What the user fills in. The place itself is chosen on the map. */
export type AddressForm = Pick<
  SavedAddress,
  'locationDetail' | 'landMark' | 'contactName' | 'contactPhone' | 'noteToRider'
> & {
  addressType: AddressType;
  /** Becomes the address's `name`. */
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

/** Choosing "Other" leaves the label to the user. */
export function withType(addressType: AddressType): Pick<AddressForm, 'addressType' | 'label'> {
  return { addressType, label: addressType === 'Other' ? '' : addressType };
}
