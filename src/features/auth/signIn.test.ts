/*
 * Runs `signIn` and `signInAsGuest` with mocked requests and checks what the user ends up with:
 * the place, the country, the opened screen, the stored user or an error toast. The store and the
 * table of ways are the real ones, so a changed flag or text in `signInWays` shows up here. Every
 * test starts signed out, with requests that succeed, and overrides only what it needs.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import { clearUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { showToast } from '@/core/utils/showToast';
import { signIn, signInAsGuest } from './signIn';
import type { SignInName } from './signInWays';

jest.mock('@/core/api/endpoints');
// The replacement has to return a promise, because `completeSignIn` calls `catch` on the result.
jest.mock('@/core/api/updateDeviceProperties', () => ({ updateDeviceProperties: async () => {} }));
jest.mock('@/core/utils/showToast');
// This `BN` is what the country column below expects wherever a way has `findsCountry`.
jest.mock('@/core/utils/appCountry', () => ({ ensureAppCountryStored: async () => 'BN' }));

const { auth, details } = jest.mocked(apiEndpoints);
const user = { id: 7, email: 'aina@example.com', name: 'Aina', lat: 3.1, lng: 101.6, address: 'Jalan 1' };
const navigation = { dispatch: jest.fn() };
const openedScreen = () => navigation.dispatch.mock.lastCall?.[0].payload.routes[0].name;
const ok = <Data>(data: Data) => ({ status: 'OK', message: '', data });
const login = ok({ id: 7, 'auth-token': 'new' });

// The rows share one store, so `clearUser` also has to undo the place and country of the row
// before. Clearing the mocks forgets their calls but not their replies, which is why the replies
// are set anew: a rejection set by one test would otherwise last into the next.
beforeEach(() => {
  localStorage.clear();
  jest.clearAllMocks();
  store.dispatch(clearUser());
  details.userDetails.mockResolvedValue(ok(user));
  details.userSettings.mockResolvedValue(ok({ lastOrderRating: null } as never));
  auth.refreshToken.mockResolvedValue('new');
});

// The last column, missing from the test's name, tells whether a copy of the settings is stored.
// Sign-ups stay at `Select Location` because they lack `takesPlace`, and `emailSignup` opens
// `Location` because it always asks.
test.each<[SignInName, string, string | null, string, boolean]>([
  ['emailLogin', 'Jalan 1', 'BN', 'Main', false],
  ['googleLogin', 'Jalan 1', 'BN', 'Main', true],
  ['appleLogin', 'Jalan 1', 'BN', 'Main', true],
  ['phoneLogin', 'Jalan 1', null, 'Main', true],
  ['guest', 'Unknown Location', 'BN', 'Main', false],
  ['emailSignup', 'Select Location', null, 'Location', false],
  ['googleSignup', 'Select Location', 'BN', 'Main', true],
  ['appleSignup', 'Select Location', 'BN', 'Main', true],
])('%s delivers to %s, finds the country %s and opens %s', async (name, place, country, screen, copies) => {
  if (name === 'guest') await signInAsGuest(navigation);
  else await signIn(name, async () => login, navigation);

  const state = store.getState().auth;
  expect([state.tempLocation, state.appCountryCode, openedScreen()]).toEqual([place, country, screen]);
  expect(JSON.parse(localStorage.getItem('user') ?? '')).toEqual(state.user);
  expect(localStorage.getItem('settings') !== null).toBe(copies);
});

const refused = (message: string) => () =>
  Promise.reject(new Refusal({ status: 'ERROR', message, data: null }));
/**
 * A plain object is no `Refusal`, so `signIn` passes it to `failed` instead of `refused`.
 */
const broken = (message: string) => () => Promise.reject({ status: 'ERROR', message });
const nameless = async () => ok({ 'auth-token': 'new' } as never);

// The rows cover the fallbacks too. `emailSignup` has no own `nameless`, and `googleSignup` has no
// own `refused`, so a refusal there gets the fixed text of `failed` and the backend's message is
// not shown.
test.each([
  ['emailLogin', refused('Wrong password.'), 'Wrong password.'],
  ['emailLogin', refused(''), 'Invalid email or password.'],
  ['emailLogin', nameless, 'Failed to sign in to an account.'],
  ['appleLogin', refused('No such identity.'), 'Failed to continue with Apple.'],
  ['appleLogin', broken('Out of order.'), 'Out of order.'],
  ['phoneLogin', nameless, 'Failed to sign in with phone number.'],
  ['emailSignup', refused('This e-mail is taken.'), 'This e-mail is taken.'],
  ['emailSignup', broken('Out of order.'), 'Failed to complete registration.'],
  ['googleSignup', refused('This e-mail is taken.'), 'Failed to continue with Google.'],
] as const)('%s fails and says why: %#', async (name, request, text) => {
  await signIn(name, request, navigation);
  expect(showToast).toHaveBeenCalledWith('error', 'Error', text);
  expect([navigation.dispatch.mock.calls, store.getState().auth.user]).toEqual([[], null]);
});

// The request itself succeeds here, so the failure comes after the token was stored but before
// `completeSignIn` could write the user.
test('without the user record nothing opens', async () => {
  details.userDetails.mockRejectedValue(new Refusal({ ...ok(null), status: 'ERROR' }));
  await signIn('emailLogin', async () => login, navigation);
  expect(navigation.dispatch).not.toHaveBeenCalled();
  expect(localStorage.getItem('user')).toBeNull();
});

// Both calls start in the same turn. The first sets the flag before it waits for anything, so the
// second already finds it set and resolves without sending its request.
test('of two sign-ins at once the second is dropped', async () => {
  const second = jest.fn(async () => login);
  await Promise.all([
    signIn('emailLogin', async () => login, navigation),
    signIn('googleLogin', second, navigation),
  ]);
  expect(second).not.toHaveBeenCalled();
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
});
