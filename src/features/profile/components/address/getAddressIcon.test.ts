import { getAddressIcon } from './getAddressIcon';

jest.mock('@/assets/visuals/homeAddress.png', () => 'home');
jest.mock('@/assets/visuals/workAddress.png', () => 'work');
jest.mock('@/assets/visuals/saved.png', () => 'saved');

test.each([
  [null, 'home'],
  ['', 'home'],
  ['Home Work', 'home'],
  ['My WORKSHOP', 'work'],
  ['Gym', 'saved'],
])('an address labelled "%s" has the picture "%s"', (label, picture) => {
  expect(getAddressIcon(label)).toBe(picture);
});
