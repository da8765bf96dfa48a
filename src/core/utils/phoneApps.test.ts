import { hook } from '@/core/platform/sandboxHook';
import { handleNavigate, openDialer, openWhatsApp } from './phoneApps';
import { showError } from './showError';

jest.mock('./showError');

const opened = () => hook.calls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]);

beforeEach(() => Object.assign(hook, { calls: [], cannotOpen: [] }));

test.each([
  [openDialer, 'tel:+60123456789', []],
  [openWhatsApp, 'whatsapp://send?phone=+60123456789', [['WhatsApp is not installed on your device']]],
])('%p opens only on a device that has such an app', async (open, url, told) => {
  await open('+60123456789');
  hook.cannotOpen = [url];
  await open('+60123456789');
  expect(opened()).toEqual([url]);
  expect(jest.mocked(showError).mock.calls).toEqual(told);
});

test.each([
  ['ios', 'maps://app?saddr=Current+Location&daddr=1.5,110.3'],
  ['android', 'google.navigation:q=1.5,110.3'],
] as const)('%s navigates with its own app; one that is missing is no failure', async (variant, url) => {
  hook.cannotOpen = [url];
  await handleNavigate(1.5, 110.3, variant);
  expect(opened()).toEqual([url]);
});
