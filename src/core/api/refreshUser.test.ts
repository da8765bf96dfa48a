/*
 * Checks which fields `refreshUser` takes from a reply and which it leaves alone. The mocked
 * request saves a change while it runs, so after `askedAt` was taken, which makes the reply older
 * than that change.
 */
import { changeUser, setUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { api } from './client';
import { refreshUser } from './refreshUser';

test('a profile follows other phones, but no older reply changes what was saved here', async () => {
  store.dispatch(setUser({ id: 7, email: '', name: 'Ben', gender: 'male', dateOfBirth: '1990-02-01' }));
  const data = { name: 'Benjamin', gender: 'male', dateOfBirth: null, walletBalance: '5.00' };
  // Gender is saved during the request, so 'female' outlasts the reply's 'male'. The null date is
  // filtered out before the dispatch, and '5.00' becomes the number 5.
  jest.spyOn(api, 'get').mockImplementation(async () => {
    store.dispatch(changeUser({ id: 7, gender: 'female' }));
    return { data: { status: 'OK', data } };
  });
  await refreshUser(7);
  expect(store.getState().auth.user).toMatchObject({
    name: 'Benjamin',
    gender: 'female',
    dateOfBirth: '1990-02-01',
    walletBalance: 5,
  });
});

const verified = { phoneNumber: '+60123456789', isPhoneVerified: 1 };
const other = { phoneNumber: '+60198765432', isPhoneVerified: 0 };

// An `isPhoneVerified` of 0 is taken, since only null or a missing value drops the pair. In the
// last row the values saved meanwhile equal the old ones, yet saving them is enough to keep the
// reply's number out.
test.each([
  ['is taken with whether it is verified', other, {}, other],
  ['stays without that', { phoneNumber: other.phoneNumber }, {}, verified],
  ['stays if it was verified here meanwhile', other, verified, verified],
])('a phone number %s', async (_case, data, meanwhile, expected) => {
  store.dispatch(setUser({ id: 7, email: '', name: 'Ben', ...verified }));
  jest.spyOn(api, 'get').mockImplementation(async () => {
    store.dispatch(changeUser({ id: 7, ...meanwhile }));
    return { data: { status: 'OK', data } };
  });
  await refreshUser(7);
  expect(store.getState().auth.user).toMatchObject(expected);
});
