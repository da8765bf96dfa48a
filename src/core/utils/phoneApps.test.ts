import { hook } from '@/core/platform/sandboxHook';
import { handleNavigate, openDialer } from './phoneApps';

const opened = () => hook.calls.filter(({ name }) => name === 'openLink').map(({ args }) => args[0]);

beforeEach(() => Object.assign(hook, { calls: [], cannotOpen: [] }));

test('the dialler opens only on a device that has one', async () => {
  await openDialer('+60123456789');
  hook.cannotOpen = ['tel:'];
  await openDialer('+60123456789');
  expect(opened()).toEqual(['tel:+60123456789']);
});

test.each([
  ['ios', 'maps://app?saddr=Current+Location&daddr=1.5,110.3'],
  ['android', 'google.navigation:q=1.5,110.3'],
] as const)('%s navigates with its own app; one that is missing is no failure', async (variant, url) => {
  hook.cannotOpen = [url];
  await handleNavigate(1.5, 110.3, variant);
  expect(opened()).toEqual([url]);
});
