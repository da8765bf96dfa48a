const mockSignIn = jest.fn();
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure() {}, hasPlayServices() {}, signOut() {}, signIn: mockSignIn },
}));

const { configureGoogle, signInWithGoogle } =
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
    expect(mockSignIn).not.toHaveBeenCalled();
  },
);
