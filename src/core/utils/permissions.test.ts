import { hook } from '@/core/platform/sandboxHook';
import { showSystemAlert } from '@/core/platform/systemMessages';
import { checkLocationPermission, permissionsFor } from './permissions';

jest.mock('@/core/platform/systemMessages');

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(hook, { permissions: {}, onRequest: {}, calls: [] });
});

test.each([
  ['granted', undefined, true, false],
  ['denied', 'granted', true, false],
  ['denied', 'denied', false, false],
  ['denied', 'blocked', false, true],
  ['blocked', undefined, false, true],
  ['limited', undefined, false, false],
  ['unavailable', undefined, false, false],
] as const)(
  'a camera that is %s, when asked %s, may be used: %s',
  async (camera, answer, allowed, alerted) => {
    Object.assign(hook, { permissions: { camera }, onRequest: { camera: answer } });
    expect(await permissionsFor('android', 34).checkCameraPermission()).toBe(allowed);
    expect(showSystemAlert).toHaveBeenCalledTimes(alerted ? 1 : 0);
  },
);

test('after a refusal for good the alert leads to the settings', async () => {
  hook.permissions = { camera: 'blocked' };
  await permissionsFor('android', 34).checkCameraPermission();

  const [title, message, buttons] = jest.mocked(showSystemAlert).mock.calls[0];
  expect(title).toBe('Camera Permission Required');
  expect(message).toBe('To use this feature, please enable the Camera permission in the app settings.');
  expect(buttons.map(({ text }) => text)).toEqual(['Cancel', 'Open Settings']);
  buttons[1].onPress?.();
  expect(hook.calls).toEqual([{ name: 'openAppSettings', args: [] }]);
});

test.each([
  ['android', 32, false],
  ['android', 33, true],
  ['ios', 17, true],
] as const)('%s %d saves files without asking: %s', async (variant, version, free) => {
  hook.permissions = { writeStorage: 'blocked' };
  const { checkWritePermission, requestWritePermission } = permissionsFor(variant, version);
  expect([await checkWritePermission(), await requestWritePermission()]).toEqual([free, free]);
});

test('Android asks for both kinds of location at once, iOS not at all', async () => {
  hook.permissions = { fineLocation: 'denied', coarseLocation: 'denied' };
  expect(await permissionsFor('ios', 17).requestLocationPermission()).toBe(true);
  expect(hook.calls).toEqual([]);

  hook.onRequest = { fineLocation: 'denied' };
  const android = permissionsFor('android', 34);
  expect(await android.requestLocationPermission()).toBe(false);
  expect(hook.calls).toEqual([{ name: 'requestPermissions', args: [['fineLocation', 'coarseLocation']] }]);
  expect(await android.checkLocationPermission()).toBe(true);
});

test.each([
  ['android', 'granted'],
  ['ios', 'denied'],
] as const)('with a rough position alone %s counts as %s', async (variant, answer) => {
  hook.permissions = { fineLocation: 'denied' };
  expect(await checkLocationPermission(variant)).toBe(answer);
});
