import { apiEndpoints } from '@/core/api/endpoints';
import { Refusal } from '@/core/api/Refusal';
import { clearUser } from '@/core/store/authSlice';
import { store } from '@/core/store/store';
import { showError } from '@/core/utils/showError';
import { refreshToken, userSettings } from '../api';
import { signIn, signInAsGuest } from './signIn';
import type { SignInName } from './signInWays';

jest.mock('@/core/api/endpoints');
jest.mock('../api');
jest.mock('@/core/api/updateDeviceProperties', () => ({ updateDeviceProperties: async () => {} }));
jest.mock('@/core/utils/showError');
jest.mock('@/core/utils/appCountry', () => ({ ensureAppCountryStored: async () => 'BN' }));

const { userDetails } = jest.mocked(apiEndpoints.details);
const user = { id: 7, email: 'aina@example.com', name: 'Aina', lat: 3.1, lng: 101.6, address: 'Jalan 1' };
const navigation = {
  dispatch: jest.fn(),
  isFocused: () => true,
  addListener: jest.fn((_event: 'blur', _listener: () => void) => () => {}),
};
const openedScreen = () => navigation.dispatch.mock.lastCall?.[0].payload.routes[0].name;
const ok = <Data>(data: Data) => ({ status: 'OK', message: '', data });
const login = ok({ id: 7, 'auth-token': 'new' });

beforeEach(() => {
  localStorage.clear();
  jest.clearAllMocks();
  store.dispatch(clearUser());
  userDetails.mockResolvedValue(ok(user));
  jest.mocked(userSettings).mockResolvedValue(ok({ lastOrderRating: null } as never));
  jest.mocked(refreshToken).mockResolvedValue('new');
});

test.each<[SignInName, string, string, boolean]>([
  ['emailLogin', 'Jalan 1', 'Main', false],
  ['googleLogin', 'Jalan 1', 'Main', true],
  ['appleLogin', 'Jalan 1', 'Main', true],
  ['phoneLogin', 'Jalan 1', 'Main', true],
  ['guest', 'Unknown Location', 'Main', false],
  ['emailSignup', 'Select Location', 'Location', false],
  ['googleSignup', 'Select Location', 'Main', true],
  ['appleSignup', 'Select Location', 'Main', true],
])('%s delivers to %s and opens %s', async (name, place, screen, copies) => {
  if (name === 'guest') await signInAsGuest(navigation);
  else await signIn(name, async () => login, navigation);

  const state = store.getState().auth;
  expect([state.tempLocation, state.appCountryCode, openedScreen()]).toEqual([place, 'BN', screen]);
  expect(JSON.parse(localStorage.getItem('user') ?? '')).toEqual(state.user);
  // The realtime channel reads the token from the user's record.
  expect(state.user?.['auth-token']).toBe(name === 'guest' ? undefined : 'new');
  expect(localStorage.getItem('settings') !== null).toBe(copies);
});

const refused = (message: string) => () =>
  Promise.reject(new Refusal({ status: 'ERROR', message, data: null }));
const broken = (message: string) => () => Promise.reject({ status: 'ERROR', message });
const nameless = async () => ok({ 'auth-token': 'new' } as never);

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
  expect(showError).toHaveBeenCalledWith(text, undefined);
  expect([navigation.dispatch.mock.calls, store.getState().auth.user]).toEqual([[], null]);
});

test('a user who cannot be loaded is not told that the password is wrong', async () => {
  userDetails.mockRejectedValue(new Refusal({ ...ok(null), status: 'ERROR' }));
  await signIn('emailLogin', async () => login, navigation);
  expect(showError).toHaveBeenCalledWith('Failed to sign in to an account.', undefined);
  expect([navigation.dispatch.mock.calls, localStorage.length]).toEqual([[], 0]);
});

test('a guest whose settings are refused is told so', async () => {
  jest.mocked(userSettings).mockRejectedValue(new Refusal({ ...ok(null), status: 'ERROR', message: 'No.' }));
  await signInAsGuest(navigation);
  expect(showError).toHaveBeenCalledWith('Failed to get user settings', undefined);
});

test('of two sign-ins at once the second is dropped', async () => {
  const second = jest.fn(async () => login);
  await Promise.all([
    signIn('emailLogin', async () => login, navigation),
    signIn('googleLogin', second, navigation),
  ]);
  expect(second).not.toHaveBeenCalled();
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
});

test('a sign-in ends when its screen is left, and the next one counts', async () => {
  let answer = (_reply: typeof login) => {};
  const slow = new Promise<typeof login>((resolve) => {
    answer = resolve;
  });
  const first = signIn('emailLogin', () => slow, navigation, { email: '', password: '', remember: true });
  navigation.addListener.mock.lastCall?.[1]();
  await first;
  await signInAsGuest(navigation);
  answer(login);
  await new Promise((resolve) => setTimeout(resolve));

  expect(store.getState().auth.user?.name).toBe('Guest');
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
  expect(localStorage.getItem('rememberedCredentials')).toBeNull();
});
