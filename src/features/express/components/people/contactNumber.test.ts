import { isComplete, isWrongNumber } from './contactNumber';
import { ownDetails } from './ownDetails';

test.each([
  ['+6012345678', false, true],
  ['+601234567', true, false],
  ['+6737123456', false, true],
  ['+673712345', true, false],
  ['+60', false, false],
  ['', false, false],
])('the number "%s" is wrong: %s, complete: %s', (contactNumber, isWrong, canGoOn) => {
  expect(isWrongNumber(contactNumber)).toBe(isWrong);
  expect(isComplete({ name: 'Aina', contactNumber })).toBe(canGoOn);
  expect(isComplete({ name: '  ', contactNumber })).toBe(false);
});

const details = { name: '', contactNumber: '' };

test.each([
  [{ name: 'Cik', phoneNumber: '673 712 3456' }, {}, { name: 'Cik', contactNumber: '+6737123456' }],
  [{ name: 'Ali', phoneNumber: '012-345 6789' }, {}, { name: 'Ali', contactNumber: '+60123456789' }],
  [{ name: 'Ali', phoneNumber: '+60123456789' }, { name: 'Mak', contactNumber: '+60' }, {}],
  [{ name: 'Guest' }, {}, { name: 'Guest' }],
])('%j fills in what %j lacks', (user, known, filled) => {
  expect(ownDetails({ ...details, ...known }, user)).toEqual(filled);
});
