import { hook, type SandboxHook } from './sandboxHook';

/** From an address such as `/?open=MarketplaceBottom`. Read at once, because the app clears the address bar. */
const firstScreen = new URLSearchParams(window.location.search).get('open');

/** For browser tests, which also begin with choices already made, and for screens that no button leads to. */
export function openTestDoor(door: Pick<SandboxHook, 'openScreen' | 'dispatch'>): void {
  Object.assign(hook, door);
  if (firstScreen) door.openScreen(firstScreen);
}
