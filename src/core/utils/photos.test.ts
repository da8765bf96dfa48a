import { hook } from '@/core/platform/sandboxHook';
import { captureImage, chooseImages } from './photos';

test.each([
  ['camera', captureImage, null],
  ['gallery', () => chooseImages(1), []],
] as const)('whoever refuses the %s is asked once for each tap', async (name, pick, nothing) => {
  Object.assign(hook, { permissions: { [name]: 'denied' }, onRequest: { [name]: 'denied' }, calls: [] });
  expect(await pick()).toEqual(nothing);
  expect(hook.calls).toEqual([{ name: 'requestPermissions', args: [[name]] }]);
});
