const mockCalls: string[] = [];
let mockIsOnline = false;
const mockTexts = new Map<string, string>();

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  async getToken() {
    mockCalls.push('get');
  },
  async deleteToken() {
    mockCalls.push('delete');
    if (!mockIsOnline) throw new Error('No network');
  },
}));
jest.mock('@/core/platform/keyValue', () => ({
  keyValue: {
    get: async (key: string) => mockTexts.get(key) ?? null,
    set: async (key: string, text: string) => void mockTexts.set(key, text),
    remove: async (key: string) => void mockTexts.delete(key),
  },
}));

function startApp() {
  jest.resetModules();
  return jest.requireActual<typeof import('@/core/platform/push')>('@/core/platform/push');
}

const callsDuring = async (action: () => Promise<unknown>) => {
  mockCalls.length = 0;
  await action();
  return mockCalls;
};

test('a push token that could not be deleted is deleted before the next one, or at the next start', async () => {
  const { deletePushToken, getPushToken } = startApp();
  const signOutOffline = async () => {
    mockIsOnline = false;
    await expect(deletePushToken()).rejects.toThrow('No network');
    mockIsOnline = true;
  };
  await signOutOffline();
  expect(await callsDuring(getPushToken)).toEqual(['delete', 'get']);
  expect(await callsDuring(getPushToken)).toEqual(['get']);

  await signOutOffline();
  const restart = async () => {
    startApp();
    await new Promise(setImmediate);
  };
  expect(await callsDuring(restart)).toEqual(['delete']);
  expect(await callsDuring(restart)).toEqual([]);
});
