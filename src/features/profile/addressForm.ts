import type { AddressForm } from '@/core/store/addressSlice';
import type { SavedAddress } from './types';

export type AddressType = AddressForm['addressType'];
export const addressTypes: AddressType[] = ['Home', 'Work', 'Other'];

export const newAddress: AddressForm = {
  addressType: 'Home',
  label: 'Home',
  locationDetail: '',
  landMark: '',
  contactName: '',
  contactPhone: '',
  noteToRider: '',
};

export function toAddressForm(address: SavedAddress): AddressForm {
  const { locationDetail, landMark, contactName, contactPhone, noteToRider } = address;
  const name = address.name ?? '';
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
