import { toAddressForm } from './addressForm';
import type { SavedAddress } from './types';

const address: SavedAddress = {
  id: 1,
  name: '',
  address: 'Jalan 1',
  locationDetail: 'Level 2',
  landMark: '',
  contactName: 'Aina',
  contactPhone: '',
  noteToRider: '',
  lat: 3.1,
  lng: 101.6,
};

test.each([
  ['HOME', 'Home', 'Home'],
  ['work', 'Work', 'Work'],
  ['Gym', 'Other', 'Gym'],
  ['Other', 'Other', 'Other'],
  ['', 'Other', ''],
  [undefined, 'Other', ''],
])('an address called "%s" opens as %s with the label "%s"', (name, addressType, label) => {
  const form = toAddressForm({ ...address, name });
  expect(form).toMatchObject({ addressType, label, locationDetail: 'Level 2', contactName: 'Aina' });
});
