const mockGoogle = jest.fn();
const mockApple = jest.fn();
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure() {}, hasPlayServices() {}, signOut() {}, signIn: mockGoogle },
}));
jest.mock('expo-apple-authentication', () => ({ AppleAuthenticationScope: {}, signInAsync: mockApple }));

const { configureGoogle, signInWithApple, signInWithGoogle } =
  jest.requireActual<typeof import('@/core/platform/signIn')>('@/core/platform/signIn');

test.each([
  ['', ''],
  ['web', ''],
  ['', 'ios'],
])(
  'with the client ids "%s" and "%s" iOS is not asked to sign in, which would close the app',
  async (...ids) => {
    configureGoogle(...ids);
    await expect(signInWithGoogle()).rejects.toThrow('not set up');
    expect(mockGoogle).not.toHaveBeenCalled();
  },
);

test.each([
  ['Google', '7', 'NETWORK_ERROR', 'Network Error'],
  ['Google', '10', 'DEVELOPER_ERROR: Follow troubleshooting instructions at https://…', ''],
  ['Apple', 'ERR_REQUEST_CANCELED', 'RequestCanceledException: … (at ….swift:72)', 'Sign in was cancelled'],
  ['Apple', 'ERR_REQUEST_UNKNOWN', 'RequestUnknownException: … (at ….swift:70)', ''],
])('a sign-in with %s that fails with %s, "%s", says "%s"', async (provider, code, message, expected) => {
  configureGoogle('web', 'ios');
  for (const signIn of [mockGoogle, mockApple]) {
    signIn.mockRejectedValue(Object.assign(new Error(message), { code }));
  }
  const signIn = provider === 'Google' ? signInWithGoogle : signInWithApple;
  await expect(signIn()).rejects.toThrow(new Error(expected));
});
