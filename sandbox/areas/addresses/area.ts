import type { SavedAddress } from '@/features/profile/types';
import { changeUser } from '../../core/accounts';
import { call, paged } from '../../core/calls';
import { refuse } from '../../core/refusals';
import { type Address, addresses, deliveryAddressOf } from './addresses';

/** Newest first. */
call<{ search_text: string }>(
  'POST /address/getAddressByUserId/:limit/:page',
  'customer',
  ({ user, params, body: { search_text } }) => {
    const wanted = search_text.trim().toLowerCase();
    const found = addresses
      .all(user.id)
      .filter(({ name, address, locationDetail, landMark }) =>
        [name, address, locationDetail, landMark].join(' ').toLowerCase().includes(wanted),
      );
    const deliveryAddress = deliveryAddressOf(user.id);
    return {
      ...paged(found.reverse(), params, toReply),
      deliveryAddress: deliveryAddress ? toReply(deliveryAddress) : null,
    };
  },
);

function toReply({ userId, isSelected, ...address }: Address): SavedAddress {
  return address;
}

type Texts = Omit<SavedAddress, 'id' | 'lat' | 'lng'>;

function textsOf({ address, name, locationDetail, noteToRider, landMark, ...contact }: Texts): Texts {
  if (!address || !name) refuse('Please give the address and a label.');
  const { contactName, contactPhone } = contact;
  return { address, name, locationDetail, noteToRider, landMark, contactName, contactPhone };
}

call<Omit<SavedAddress, 'id'>>('POST /address/addNewAddress', 'customer', ({ user, body }) => {
  const { lat, lng } = body;
  if (typeof lat !== 'number' || typeof lng !== 'number') refuse('Please choose the place on the map.');
  addresses.add({ ...textsOf(body), lat, lng, userId: user.id, isSelected: false });
});

/** Changes the texts of an address, or makes it the delivery address. */
call<Texts & { isSelected?: boolean }>(
  'POST /address/updateAddress/:addressId',
  'customer',
  ({ user, params, body: { isSelected, ...texts } }) => {
    const { id, lat, lng, address } = addresses.get(params.addressId, user.id);
    if (!isSelected) {
      addresses.change(id, textsOf(texts));
      return;
    }
    for (const other of addresses.all(user.id)) addresses.change(other.id, { isSelected: other.id === id });
    changeUser(user.id, { lat, lng, address });
  },
);

call('DELETE /address/deleteAddress/:addressId', 'customer', ({ user, params }) =>
  addresses.remove(addresses.get(params.addressId, user.id).id),
);
