/*
 * Opens a session, closes it by sign-out or as a deleted account, and compares what is left in
 * `localStorage`, the store and the navigation. Through `hook` the tests read the recorded
 * platform calls and make the storage fail. Each test starts with a stored country and a
 * remembered sign-in, so that closing has something to remove or to keep.
 */
import { hook } from '@/core/platform/sandboxHook';
import { setLocation } from '@/core/store/authSlice';
import type { UserSettings } from '@/core/store/records';
import { store } from '@/core/store/store';
import { rememberSignIn } from './rememberedSignIn';
import { closeDeletedAccount, closeSession, openSession } from './session';

const user = { id: 7, email: 'aina@example.com', name: 'Aina', lat: 3.1, lng: 101.6, address: 'Jalan 1' };
const settings = { lastOrderRating: null } as UserSettings;
const navigation = { dispatch: jest.fn() };

beforeEach(async () => {
  // Has to come before `rememberSignIn` below, which writes to the storage.
  hook.storageFails = false;
  hook.calls = [];
  jest.clearAllMocks();
  localStorage.clear();
  localStorage.setItem('appCountryCode', '"MY"');
  await rememberSignIn({ email: user.email, password: 'secret' });
});

// The last column holds the keys that stay, in sorted order. `isFirstLaunch` is among them because
// `openSession` writes it and neither way of closing removes it.
test.each([
  ['a sign-out', closeSession, ['isFirstLaunch', 'purchases.7', 'rememberedCredentials']],
  ['a deleted account', closeDeletedAccount, ['isFirstLaunch']],
])('%s leaves nobody signed in', async (_case, close, left) => {
  await openSession({ user, settings, token: 'token' });
  localStorage.setItem('purchases.7', '[{ "subject": "Gate code 4711" }]');
  expect(store.getState().lastLocation.lastAddress).toBe('Jalan 1');
  await close(navigation);
  expect(Object.keys(localStorage).sort()).toEqual(left);
  expect(hook.calls).toContainEqual({ name: 'deletePushToken', args: [] });
  expect(store.getState().auth).toMatchObject({
    user: null,
    settings: null,
    tempLocation: 'Select Location',
  });
  expect(store.getState().lastLocation.lastAddress).toBeNull();
  expect(navigation.dispatch.mock.lastCall[0].payload.routes).toEqual([{ name: 'AuthStack' }]);
});

test.each([
  ['a sign-out fails, and the user stays', closeSession, 'rejected', user],
  ['a deleted account is left all the same', closeDeletedAccount, 'fulfilled', null],
])('when the storage cannot be written, %s', async (_case, close, outcome, left) => {
  await openSession({ user, settings, token: 'token' });
  // Set only now, because `openSession` has to write first. A failed removal ends `closeSession`
  // before `leave`, while `closeDeletedAccount` lets all removals settle and then leaves.
  hook.storageFails = true;
  const [{ status }] = await Promise.allSettled([close(navigation)]);
  expect([status, store.getState().auth.user]).toEqual([outcome, left]);
  expect(navigation.dispatch).toHaveBeenCalledTimes(left ? 0 : 1);
});

test('a new account keeps the place chosen before signing up', async () => {
  store.dispatch(setLocation({ lat: 1, lng: 2, tempLocation: 'KL Sentral' }));
  // Without `isNewAccount`, the 3.1 and 101.6 of the user's record would replace this place.
  await openSession({ user, settings, token: 'token' }, { isNewAccount: true });
  expect(store.getState().auth).toMatchObject({ lat: 1, lng: 2, tempLocation: 'KL Sentral' });
});
